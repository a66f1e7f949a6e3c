namespace com.game.module.Identify;

/// <summary>The label, with its arrow, that tells what a candidate would do to the player's power.</summary>
internal sealed class PowerChange(Label label)
{
    private const byte ByAppraisal = 2;

    /// <summary>What a piece in use is worth depends on all else that the player has.</summary>
    public static bool OnlyServerKnows(PGoods piece) => GoodsConst.GetGoodsRepos(piece) == GoodsConst.REPOS_EQUIP && piece.durability != 0;

    public static void AskServer(PGoods piece) => GoodsControl.Instance.Send_5_36(GoodsConst.REPOS_EQUIP, ByAppraisal, piece.id, 0);

    public void Hide() => label.Object.SetActive(false);

    public void Estimate(List<PEquipAppraise> attrs, PGoods piece)
    {
        var change = (long)GoodsConst.getEquipAppraisePower(attrs, piece) - GoodsConst.getEquipAppraisePower(piece);
        Show(change, change);
    }

    /// <summary>The server's figures come in its own order, not by rank.</summary>
    public void Show(GoodsCalcSmeltFightMsg_5_36? answer, EquipAppraiseArray? candidate)
    {
        var change = candidate != null && answer?.list.Count >= candidate.index ? (long)answer.list[candidate.index - 1] - (long)MeVo.instance.FightPoint : 0;
        Show(change, Math.Abs(change));
    }

    private void Show(long change, long figure)
    {
        var arrow = label.Object.Find("Sprite")!.Get<Sprite>()!;
        label.Object.SetActive(change != 0);
        (label.Text, arrow.SpriteName) = change > 0 ? (WorkCosts.Plenty + figure, "zhiyin_2") : (WorkCosts.Lacking + figure, "zhiyin_3");
        arrow.Transform.LocalEuler = new(0, 0, change > 0 ? 90 : -90);
    }
}
