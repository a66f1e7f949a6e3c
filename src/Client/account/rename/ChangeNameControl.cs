namespace com.game.account;

/// <summary>Renames the player, and hears of others who were renamed. The server first says whether the name will do.</summary>
[At(FirstConnect.ChangeNameControl)]
public sealed partial class ChangeNameControl : BaseControl<ChangeNameControl>
{
    /// <summary>The name being asked for; for a pet also which one, and the price in diamonds.</summary>
    public string curName { get; private set; } = "";
    public uint id { get; private set; }
    public ulong money { get; private set; }

    [Guide(UIGuideConst.UI_GUIDE_CHANGENAME)]
    public static void OpenChangeMeNameView() => ChangeNameView.Instance.OpenView(Instance.Ask, ChangeNameType.role, 0);

    public void OpenChangePetNameView(uint id, ulong price)
    {
        (this.id, money) = (id, price);
        ChangeNameView.Instance.OpenView(AskForPet, ChangeNameType.pet, price);
    }

    private void Ask(string name)
    {
        curName = name;
        WaitingView.Instance.OpenView(true, null);
        AppNet.gameNet.send(Module_3.write_3_8(name));
    }

    /// <summary>Whoever can pay has a new name for the pet; the request is the treasures' own.</summary>
    private void AskForPet(string name)
    {
        if (GoodsConst.isDiamEnough(money, GiveWay, StoreShopConst.MoneyType.Diam_Bind_First)) curName = name;

        static void GiveWay()
        {
            ChangeNameView.Instance.CloseView();
            TrumpControl.Instance.ClosePanels();
        }
    }

    private void Fun_3_8(INetData data)
    {
        WaitingView.Instance.CloseView();
        var message = data.Read<RoleCheckChnameMsg_3_8>();
        if (Refused(message.code)) return;
        ConfirmMgr.Instance.ShowOkCancelAlert(StringUtils.Format(LanguageManager.GetWord("ChangeNameControl_300"), $"[009CED]{curName}[-]"), ConfirmCommands.OK_CANCEL, () =>
        {
            WaitingView.Instance.OpenView(true, null);
            AppNet.gameNet.send(Module_3.write_3_7(curName));
        });
    }

    private void Fun_3_7(INetData data)
    {
        WaitingView.Instance.CloseView();
        var message = data.Read<RoleChangeNameMsg_3_7>();
        if (Refused(message.code)) return;
        var isMe = message.id == MeVo.instance.Id;
        if (isMe)
        {
            MeVo.instance.Name = message.newName;
            MessageManager.Show(LanguageManager.GetWord("ChangeNameControl_200"));
        }
        var isSeen = MapControl.Rename(message.id, message.newName);
        if (isMe && isSeen)
        {
            MainTopLeftView.Instance.SetName();
            MeVo.instance.DataUpdate(MeVo.DATA_NAME_CHANGE);
        }
        ChangeNameView.Instance.CloseView();
    }
}
