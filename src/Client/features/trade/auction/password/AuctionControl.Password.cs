using com.game.account;

namespace com.game.module.Auction;

// The trade password guards putting up, putting up again and buying.
public sealed partial class AuctionControl
{
    /// <summary>The edition's setting for the step of <see cref="encrypt"/>, on which client and server must agree.</summary>
    public const string StepSetting = "TradePasswordStep";

    private const int UsualStep = 7;

    private Action? requestPswInfoCallBack;

    /// <summary>The form in which the server expects a password. It hides nothing from anybody who reads the connection.</summary>
    public static string encrypt(string? value)
    {
        var step = int.TryParse(AccountSettings.Of(StepSetting), out var agreed) && agreed > 0 ? agreed : UsualStep;
        return string.Concat((value ?? "").Select((letter, i) => FormattableString.Invariant($"{letter + (i % 2 == 0 ? -step : step) * i}_")));
    }

    /// <param name="callBack">Runs when the answer is in, unless a later call has replaced it.</param>
    public void requestPswInfo(Action? callBack)
    {
        requestPswInfoCallBack = callBack;
        Send(Module_71.write_71_30());
    }

    public void requestSetPsw(string psw) => Send(Module_71.write_71_31(encrypt(psw), encrypt(psw)));

    public void requestCancelPsw(string psw) => Send(Module_71.write_71_32(encrypt(psw)));

    public void requestModifyPsw(string old, string newPsw) => Send(Module_71.write_71_33(encrypt(old), encrypt(newPsw), encrypt(newPsw)));

    private static void WithPassword(Action<string> trade)
    {
        if (Mode.noMoreTipAuctionPsw || !Mode.isSetPsw) Go();
        else AuctionPswVerify.Instance.OpenView(Go);

        void Go() => trade(encrypt(Mode.psw));
    }

    private void Fun_71_30(INetData data)
    {
        Mode.isSetPsw = data.Read<AuctionHousePasswdInfoMsg_71_30>().isSet != 0;
        var waiting = requestPswInfoCallBack;
        requestPswInfoCallBack = null;
        waiting?.Invoke();
    }

    private void Fun_71_31(INetData data)
    {
        if (Refused(data.Read<AuctionHousePasswdSetMsg_71_31>().code)) return;
        MessageManager.ShowError(Word("AuctionControl_700"));
        Mode.PasswordChanged(isSet: true);
    }

    private void Fun_71_32(INetData data)
    {
        if (Refused(data.Read<AuctionHousePasswdDelMsg_71_32>().code)) return;
        MessageManager.Show(Word("AuctionControl_800"));
        Mode.PasswordChanged(isSet: false);
    }

    private void Fun_71_33(INetData data)
    {
        if (Refused(data.Read<AuctionHousePasswdModifyMsg_71_33>().code)) return;
        MessageManager.ShowError(Word("AuctionControl_900"));
        Mode.PasswordChanged(isSet: true);
    }
}
