namespace com.game.module.Auction;

/// <summary>A form for the trade password. It stays open, with its entries, until they look like one.</summary>
public abstract partial class PasswordDialog<T> : WindowView<T> where T : PasswordDialog<T>, new()
{
    private const int Shortest = 6, Longest = 8;

    [Child] private Button confirm;

    /// <summary>The last field of the form.</summary>
    [Child] private TextInput inp_2;

    /// <summary>The field whose text the last one must repeat, if there is one.</summary>
    protected virtual TextInput? First => null;

    protected abstract void Take(string password);

    protected override void Init()
    {
        confirm.onClick = _ => Confirm();
        foreach (var input in gameObject!.GetAllBelow<TextInput>(includeInactive: true))
        {
            input.Kind = InputKind.Password;
            input.OnlyLettersAndDigits = true;
            input.MaxLength = Longest;
            input.Caption = AuctionMode.Instance.defaultPsw;
        }
    }

    private void Confirm()
    {
        var password = inp_2.Text;
        var complaint = First != null && First.Text != password ? Word("AuctionPasswordSetting_100")
            : password == "" ? AuctionMode.Instance.pswTip
            : password.Length < Shortest ? Word("AuctionPasswordSetting_200")
            : null;
        if (complaint != null)
        {
            MessageManager.ShowError(complaint);
            return;
        }
        Take(password);
        CloseView();
    }
}

public sealed partial class AuctionPasswordSetting : PasswordDialog<AuctionPasswordSetting>
{
    [Child] private TextInput inp_1;

    public override string url => "UI/Auction/AuctionPasswordSetting.assetbundle";
    protected override TextInput First => inp_1;

    protected override void Take(string password) => AuctionControl.Instance.requestSetPsw(password);
}

public sealed partial class AuctionPswModify : PasswordDialog<AuctionPswModify>
{
    [Child] private TextInput inp_0, inp_1;

    public override string url => "UI/Auction/AuctionPswModify.assetbundle";
    protected override TextInput First => inp_1;

    protected override void Take(string password) => AuctionControl.Instance.requestModifyPsw(inp_0.Text, password);
}

public sealed class AuctionPswCancel : PasswordDialog<AuctionPswCancel>
{
    public override string url => "UI/Auction/AuctionPswCancel.assetbundle";

    protected override void Take(string password) => AuctionControl.Instance.requestCancelPsw(password);
}

/// <summary>Asks before a trade.</summary>
public sealed partial class AuctionPswVerify : PasswordDialog<AuctionPswVerify>
{
    [Child("notTips/ckb_danxuan_gou")] private Toggle askNoMore;

    private Action? callBack;

    public override string url => "UI/Auction/AuctionPswVerify.assetbundle";

    public void OpenView(Action callBack)
    {
        this.callBack = callBack;
        OpenView();
    }

    protected override void Take(string password)
    {
        AuctionMode.Instance.noMoreTipAuctionPswTmp = askNoMore.Value;
        AuctionMode.Instance.psw = password;
        callBack?.Invoke();
    }
}
