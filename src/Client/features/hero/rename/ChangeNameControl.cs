namespace com.game.module.Rename;

/// <summary>Renames the player, and hears of others who were renamed. The server first says whether the name will do.</summary>
public sealed partial class ChangeNameControl : BaseControl<ChangeNameControl>
{
    /// <summary>The name being asked for; for a pet also which one, and the price in diamonds.</summary>
    public string curName { get; private set; } = "";
    public uint id { get; private set; }
    public ulong money { get; private set; }

    [Guide(UIGuideConst.UI_GUIDE_CHANGENAME)]
    public static void OpenChangeMeNameView() => ChangeNameView.Instance.OpenView(Instance.Check, ChangeNameType.role, 0);

    public void OpenChangePetNameView(uint id, ulong price)
    {
        this.id = id;
        money = price;
        ChangeNameView.Instance.OpenView(AskForPet, ChangeNameType.pet, price);
    }

    private void Check(string name)
    {
        curName = name;
        SendAndWait(Module_3.write_3_8(name));
    }

    private void Fun_3_8(INetData data)
    {
        if (Refused(data.Read<RoleCheckChnameMsg_3_8>().code)) return;
        var question = Word("ChangeNameControl_300", $"[009CED]{curName}[-]");
        Lifetimes.Map.Ask(question, () => SendOnce(Module_3.write_3_7(curName)));
    }

    /// <summary>Comes to all who see the renamed player.</summary>
    private void Fun_3_7(INetData data)
    {
        var message = data.Read<RoleChangeNameMsg_3_7>();
        if (Refused(message.code)) return;
        if (message.id != MeVo.instance.Id)
        {
            Rename(AppMap.Instance.GetPlayer(message.id), message.newName);
            return;
        }
        RenameMe(message.newName);
        ChangeNameView.Instance.CloseView();
    }

    /// <summary>The answer may have been lost with the link.</summary>
    [At(LoggedIn.Panels)]
    private void SeeWhetherRenamed()
    {
        if (MeVo.instance.Name == curName) ChangeNameView.Existing?.CloseView();
    }

    private static void RenameMe(string name)
    {
        MeVo.instance.Name = name;
        MessageManager.Show(Word("ChangeNameControl_200"));
        if (!Rename(AppMap.Instance.me, name)) return;
        MainTopLeftView.Instance.SetName();
        MeVo.instance.DataUpdate(MeVo.DATA_NAME_CHANGE);
    }

    /// <summary>Tells whether a name plate shows it.</summary>
    private static bool Rename(PlayerDisplay? display, string name)
    {
        display?.playerVo?.Name = name;
        if (display?.Controller is not { GoName.IsDestroyed: false }) return false;
        display.ResetName(name);
        return true;
    }

    /// <summary>Whoever can pay has a new name for the pet; the request is the treasures' own.</summary>
    private void AskForPet(string name)
    {
        if (GoodsConst.isDiamEnough(money, LeaveForDiamonds, StoreShopConst.MoneyType.Diam_Bind_First)) curName = name;
    }

    private static void LeaveForDiamonds()
    {
        ChangeNameView.Instance.CloseView();
        TrumpListView.Instance.CloseView();
        TrumpView.Instance.CloseView();
    }
}
