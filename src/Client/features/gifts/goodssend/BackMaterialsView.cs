namespace com.game.module.GoodsSend;

/// <summary>A card each for wings, clothes and a mount: raise the one shown in time, and materials are given back.</summary>
public sealed partial class BackMaterialsView : WindowView<BackMaterialsView>
{
    private const int Cards = 3;

    [Child("{0}", Cards, From = 1)] private ListRow[] cards;

    public override string url => "UI/GoodsSend/BackMaterialsView.assetbundle";
    public override ViewType viewType => ViewType.CityView;

    /// <summary>It opens when the server has answered.</summary>
    public void RequestDataAfterOpenView() => Lifetimes.Map.Ask<GoodsSendMaterialInfoMsg_78_3>(Module_78.write_78_3(), _ => OpenView());

    protected override void HandleAfterOpenView()
    {
        foreach (var (i, card) in cards.Index()) Showpiece.Of((BackMaterialsType)(i + 1)).Stage(card.Get<ModelStage>("stage"));
    }

    protected override void Fill()
    {
        foreach (var (i, card) in cards.Index()) SetUI(card, (BackMaterialsType)(i + 1));
    }

    private void SetUI(ListRow card, BackMaterialsType type)
    {
        if (GoodsSendMode.Instance.GetBackInfoByType(type) is not { } entry) return;
        var piece = Showpiece.Of(type);
        var left = Deadline.At(entry.endTime).SecondsLeft;
        var button = card.Get<Button>("btn_get");
        var isOpen = entry.endTime == 0 || left > 0;
        var isUnderWay = piece.IsOwn && isOpen && entry.state == GoodsSendMode.NotReached;
        card.Text("time", "[675446]" + (entry.endTime == 0 ? Word("BackMaterialsView_100") + "[-]"
            : isOpen ? Word("BackMaterialsView_200", "[-]" + TimeUtil.GetTimeDdHhmmss2(left)) : Word("BackMaterialsView_300") + "[-]"));
        card.Get<RewardStrip>("items").Show(entry.material.Take(1));
        card.Text("desc", piece.Description);
        card.Text("attr", piece.Attributes);
        card.Text("progress", $"[ffffff]{Word(piece.ProgressKey, entry.n)}[-]");
        card.Show("progress", isUnderWay);
        card.Text("btn_get/label", Word(entry.state == GoodsSendMode.Taken ? "BackMaterialsView_1200"
            : isUnderWay ? "BackMaterialsView_1300" : "BackMaterialsView_1100"));
        button.isEnabled = isOpen && entry.state != GoodsSendMode.Taken;
        button.onClick = _ =>
        {
            if (entry.state == GoodsSendMode.Claimable) GoodsSendControl.Instance.request4(type);
            else GoTo(piece);
        };
    }

    private void GoTo(Showpiece piece)
    {
        if (!piece.IsOwn)
        {
            MessageManager.Show(piece.Lacking);
            return;
        }
        UIGuideConst.openByUIGuideID(piece.Guide);
        CloseView();
    }
}
