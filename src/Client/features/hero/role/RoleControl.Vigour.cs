namespace com.game.module.Role;

// Vigour, which dungeons cost and diamonds buy.
public sealed partial class RoleControl
{
    public void OpenBuyVigourTips(RoleMode.BuyVigourFrom buyVigourFrom = RoleMode.BuyVigourFrom.DEFAULT)
    {
        if (Me.TodayBuyTime < Me.TodayTotalBuyTime)
        {
            var left = Me.TodayTotalBuyTime - Me.TodayBuyTime;
            Ask(Word("ConfirmView.BuyVigour", Me.DiamNeedForVigour, DifferentManager.instance.GetBuyTiLiVal(), left),
                Word("ConfirmView.BuyVigourButton"), () => vigourBugCallback(buyVigourFrom));
        }
        else Ask(Word("ConfirmView.VigourComplete"), Word("ConfirmView.UpVip"), vigourCompleteCallback);

        static void Ask(string question, string yes, Action agreed) => Lifetimes.Map.Ask(question, agreed, yes);
    }

    public void vigourBugCallback(RoleMode.BuyVigourFrom buyVigourFrom) => Lifetimes.Map.Ask<RoleVigourBuyMsg_3_40>(Module_3.write_3_40(0), _ =>
    {
        if (buyVigourFrom == RoleMode.BuyVigourFrom.FAST_FIGHT) FastFightHelp.Instance.buyVigourFastFight();
    });

    public void vigourCompleteCallback()
    {
        ViewManager.CloseAllView(force: false);
        VIPView.Instance.OpenView(0);
    }

    private void Fun_3_40(INetData data) => Refused(data.Read<RoleVigourBuyMsg_3_40>().code);

    private void Fun_3_41(INetData data)
    {
        var message = data.Read<RoleVigourInfoMsg_3_41>();
        Me.vigour = message.vigour;
        Me.vigourFull = message.vigourFull;
        Me.DiamNeedForVigour = message.diam;
        Me.TodayBuyTime = message.buyTime;
        Me.TodayTotalBuyTime = message.times;
        Mode.UpdateVigour();
    }
}
