/*
 * Carries the messages of both fortune cats: module 29 serves the one shown in FortunecatDiamView,
 * module 79 the gold one. Replies go to FortunecatMode, which keeps the state. A granted draw is
 * also announced in a general alert when its cat's page is not open. The bar button appears by
 * what the mode holds.
 */
namespace com.game.module.FortuneCat;

/// <summary>The numbers by which the gold cat's draws are asked for.</summary>
public enum GoldDraw : byte { FreeOrFirst = 1, Paid, Ten }

public sealed partial class FortunecatControl : BaseControl<FortunecatControl>
{
    private static FortunecatMode Mode => FortunecatMode.Instance;

    public void GiftLuckyCatInfoMsg() => Send(Module_29.write_29_120());
    public void GiftDrawLuckyCatMsg(uint id, uint price) => SendOnce(Module_29.write_29_121(id, price));
    public void GiftLuckyCatLogMsg(uint id) => Send(Module_29.write_29_122(id));
    public void GiftLuckyGoldInfoMsg() => Send(Module_79.write_79_5());
    /// <summary>
    /// What travels is the kind of draw, not how many: Ten goes out as 3.
    /// </summary>
    public void Send_79_6(uint id, GoldDraw n) => SendOnce(Module_79.write_79_6(id, (byte)n));

    [At(RoleEntered.FortuneCat, Moment.NewDay)]
    private void AskForBothCats()
    {
        GiftLuckyCatInfoMsg();
        GiftLuckyGoldInfoMsg();
    }

    private void Fun_29_120(INetData data) => Mode.UpdataGiftLuckyCatInfoMsg(data.Read<GiftLuckyCatInfoMsg_29_120>());

    private void Fun_29_121(INetData data) => IfGranted(data.Read<GiftDrawLuckyCatMsg_29_121>(), static message =>
    {
        Mode.UpdataGiftDrawLuckyCatMsg(message);
        // The pattern holds both when the view does not exist and when it exists but is closed.
        // This reply names a single prize, which is wrapped into a list for the alert.
        if (FortunecatDiamView.Existing is not { IsOpened: true }) CommonNewItemsAlertView.Instance.Show([Rewards.One(message.goodsId, message.num)]);
    });

    private void Fun_29_122(INetData data) => Mode.UpdataGiftLuckyCatLogMsg(data.Read<GiftLuckyCatLogMsg_29_122>());

    /// <summary>
    /// Answers GiftLuckyGoldInfoMsg, although the mode's method speaks of a log.
    /// </summary>
    private void Fun_79_5(INetData data) => Mode.UpdataLuckyGoldLogMsg(data.Read<DivineGoldRouletteInfoMsg_79_5>());

    private void Fun_79_6(INetData data) => IfGranted(data.Read<DivineDrawGoldRouletteMsg_79_6>(), static message =>
    {
        Mode.UpdataLuckyGoldRoulette(message);
        // The same rule as for the other cat, but here the reply already brings a list of rewards.
        if (FortunecatGoldView.Existing is not { IsOpened: true }) CommonNewItemsAlertView.Instance.Show(message.reward);
    });

    /// <summary>
    /// None of the requests above has this number, so it does not answer one of them.
    /// </summary>
    private void Fun_79_7(INetData data) => Mode.UpdataLuckyGoldRouletteMsg(data.Read<DivineGoldRouletteTimesMsg_79_7>());
}

internal sealed class FortunecatButton() : FeatureButton(BarButton.btn_Fortunecat)
{
    /// <summary>
    /// Either cat is enough for the button to appear; the click opens the window at the gold one in
    /// both cases.
    /// </summary>
    protected override bool IsWanted => FortunecatMode.Instance is { IsOpen: true } or { IsDiamRunning: true };

    protected override void Open() => Fortunecatview.Instance.OpenView(SubType.Gold);
}
