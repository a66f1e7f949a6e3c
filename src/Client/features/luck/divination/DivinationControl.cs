/*
 * Sends the player's wishes at the card table to the server and hands the answers to
 * DivinationMode, whose updates make DivinationView redraw. Requests 79_1 to 79_4 are answered in
 * Fun_79_1 to Fun_79_4, and a refused pick or flash leaves the model as it was. The bar button is
 * wanted until twelve cards are turned.
 */
namespace com.game.module.Divination;

public sealed partial class DivinationControl : BaseControl<DivinationControl>
{
    private static DivinationMode Mode => DivinationMode.Instance;

    [At(FirstEntry.Divination)]
    public void request_79_1() => SendAndWait(Module_79.write_79_1());

    /// <summary>Turns a card.</summary>
    public void request_79_2(byte pos) => DivinationView.Instance.WhileOpen.Ask<DivineDivineMsg_79_2>(Module_79.write_79_2(pos));

    /// <summary>Asks for other cards.</summary>
    public void request_79_3() => SendOnce(Module_79.write_79_3());

    /// <summary>Begins anew.</summary>
    public void request_79_4() => SendOnce(Module_79.write_79_4());

    private void Fun_79_1(INetData data) => Mode.getDivinationInfo(data.Read<DivineInfoMsg_79_1>());

    private void Fun_79_2(INetData data)
    {
        var reply = data.Read<DivineDivineMsg_79_2>();
        if (Refused(reply.code)) return;
        // Comes before the test for the pot, so that the card turns over whether or not the pot
        // was won.
        Mode.getDivinationReward(reply);
        if (reply.grandReward is not [var pot, ..]) return;
        CommonNewItemsAlertView.Instance.Show([pot]);
        GoldShower.Play();
    }

    private void Fun_79_3(INetData data) => IfGranted(data.Read<DivineRefreshMsg_79_3>(), reply => Mode.onFlash(reply.itemList, reply.refreshCount));

    private void Fun_79_4(INetData data)
    {
        if (Refused(data.Read<DivineResetMsg_79_4>().code) || DivinationView.Existing is not { IsOpened: true } window) return;
        // Opening anew hides the table until a fresh answer to 79_1 has laid the cards, so nothing
        // of the old round stays in view.
        window.CloseView();
        DivinationView.Instance.OpenView();
    }
}

internal sealed class DivinationButton() : FeatureButton(BarButton.btn_zb)
{
    protected override bool IsWanted => !DivinationMode.Instance.IsClose;
}
