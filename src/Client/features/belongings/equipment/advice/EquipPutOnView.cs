namespace com.game.module.Equipment;

/// <summary>Shows a better piece and counts down to putting it on.</summary>
public sealed partial class EquipPutOnView : PieceAdviceView<EquipPutOnView>
{
    [Child("anchor/att")] private Label txtAtt;

    public override ViewTraits traits => ViewTraits.StaysWhenCovered;

    public List<PGoods> tipsEquipList => Mode.tipsEquipList;

    /// <summary>The piece will be put on, whatever the player opens.</summary>
    protected override bool StepsAside => false;

    private static EquipPutOnMode Mode => EquipPutOnMode.Instance;
    private static GoodsMode Bag => GoodsMode.Instance;

    /// <summary>Shows the next piece, or closes. A player who has the bag or the sets open needs no advice.</summary>
    public override void OpenView()
    {
        if (GoodsView.Existing is { IsOpened: true } || EquipSetView.Existing is { IsOpened: true })
        {
            Mode.DropOffers();
            if (IsOpened) CloseView();
        }
        else if (!IsOpened) base.OpenView();
        else if (isInited) Present();
    }

    // An answer that leaves the piece out must not lead to the same question again, for ever.
    public override void RegisterUpdateHandler() => WhileOpen.Listen(Bag, () => ShowBetterEquip(mayAsk: false), GoodsMode.UPDATE_EQUIP_FIGHT);

    protected override void Init()
    {
        btnEquip.onClick = _ => Mode.EquipPutOn();
        btnClose.onClick = _ =>
        {
            Mode.DropOffers();
            CloseView();
        };
    }

    protected override void HandleAfterOpenView() => Present();

    /// <summary>While a piece waited for its turn the player may have put on a better one, or this very piece.</summary>
    private void Present()
    {
        tipsEquipList.RemoveAll(static piece => Bag.GetPGoodsById(piece.id) == null || !GoodsConst.CompareOnBodyEquipt(piece));
        ShowBetterEquip(mayAsk: true);
    }

    private void ShowBetterEquip(bool mayAsk)
    {
        if (tipsEquipList is not [.., var piece])
        {
            ic.Clear();
            Mode.RemoveAutoEquip();
            CloseView();
            return;
        }
        ShowPiece(piece);
        txtAtt.Text = GainOf(piece, mayAsk);
        txtAtt.Object.SetActive(txtAtt.Text != "");
        BePatient();
        Mode.DelayAutoEquip();
        WhileOpen.CountDown(btnEquip.label!, Deadline.In(EquipPutOnMode.AutoEquipTime, ClockKind.Game),
            static left => Word("EquipPutOnView_200", Math.Max(left, 1)));
    }

    private static string GainOf(PGoods piece, bool mayAsk)
    {
        var me = MeVo.instance;
        if (RoleMode.Instance.getEquipById(piece.id) != null || VoUtils.GetEquiptVo(piece)?.job != me.job) return "";
        var power = mayAsk ? Bag.GetUpdateEquipFight(piece.id) : Bag.m_EquipFight.GetValueOrDefault(piece.id);
        return power > me.FightPoint ? $"{power - me.FightPoint}" : "";
    }
}
