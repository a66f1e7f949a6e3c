namespace com.game.module.Wardrobe;

/// <summary>The next thing to do about a look, and the key of its caption.</summary>
internal sealed record LookAction(string Caption, Action<uint> Do, uint Id)
{
    private static ClosetMode Mode => ClosetMode.Instance;

    public static LookAction For(SysWardrobeVo look) => Mode.getMyWardrobe(look.id) switch
    {
        null when Mode.CanActive(look.id) => new("ClosetChangeView_900", Activate, look.id),
        null => new("ClosetChangeView_1200", TellWhereFrom, look.id),
        var faded when Mode.IsOutDate(faded) =>
            Mode.HasActivationItem(look.id) ? new("ClosetChangeView_1100", Activate, look.id) : new("ClosetChangeView_1000", AskToRenew, look.id),
        { isEquip: true } => new("ClosetChangeView_800", ClosetControl.Instance.request3, look.id),
        _ => new("ClosetChangeView_700", ClosetControl.Instance.request2, look.id),
    };

    public void PutOn(Button button)
    {
        button.Object.Get<Label>("label")!.Text = Word(Caption);
        button.onClick = _ => Do(Id);
    }

    private static void Activate(uint id)
    {
        if (GoodsMode.Instance.GetPGoodsByGoodsId(Mode.GetActiveNeedGoodsId(id)) is { } token) GoodsControl.Instance.UseGoods(token.id);
    }

    private static void AskToRenew(uint id)
    {
        var look = ClosetMode.RowOf(id)!;
        Lifetimes.Map.Ask(Word("ClosetChangeView_1400", look.name, look.renew), () => ClosetControl.Instance.request4(id));
    }

    private static void TellWhereFrom(uint id)
    {
        if (ClosetMode.RowOf(id) is { piece: not 0 } look) GoodsGuideToGetView.Instance.OpenTheView(look.piece);
        else MessageManager.Show(Word("ClosetChangeView_1500"));
    }
}
