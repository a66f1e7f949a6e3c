namespace com.game.module.Role;

/// <summary>Hears what the server tells of the player's own character, and writes it into the record and the mode.</summary>
[At(FirstConnect.RoleControl)]
public sealed partial class RoleControl : BaseControl<RoleControl>
{
    private const byte ChatBubbleKey = 70;

    private static RoleMode Mode => RoleMode.Instance;

    public void RequestOtherInfo(ulong roleId) => Mode.RequestOtherRoleInfo(roleId);

    public void SendHpMpChange() => Mode.SendHeroHpAndMagic(Me.CurHp, Me.CurMp);

    public void OpenDescView(SceneObject? go = null) => RulesView.instance.ShowWindow(Word("RoleControl_100"), UIGuideConst.UI_SHOW_PROPERTY);

    public void OpenFivePropView(SceneObject? go = null) => RulesView.instance.ShowWindow(Word("RoleControl_100"), UIGuideConst.UI_SHOW_FIVEPRO);

    private void Fun_3_3(INetData data)
    {
        var message = data.Read<RoleInfoOtherMsg_3_3>();
        if (Refused(message.code)) return;
        Mode.UpdateOtherInfo(message.role);
        Mode.UpdateOtherEquips(message.goodsList, message.equipList);
        if (Mode.Other != null) OtherInfoView.Instance.OpenView();
    }

    private void Fun_3_4(INetData data)
    {
        var message = data.Read<RoleAttrMsg_3_4>();
        if (message.id != Me.Id) return;
        Me.setAttrByPBase(message.attr, setCurHpMp: false);
        Me.CurHp = Math.Min(Me.CurHp, Me.Hp);
        Me.CurMp = Math.Min(Me.CurMp, Me.Mp);
        Me.fightPoint = message.attr.fightPoint;
        ActivityMode.Instance.checkZhanliTips();
        Mode.UpdateAttr();
    }

    private void Fun_3_5(INetData data)
    {
        var money = data.Read<RoleFortuneMsg_3_5>();
        Me.gold = money.gold;
        Me.diamond = money.diam;
        Me.bindingDiamond = money.diamBind;
        Me.magicCrystal = money.magicCrystal;
        Me.repu = money.repu;
        Me.arenaCoin = money.arena;
        Me.expedition = money.expedition;
        Mode.UpdateFortune();
        WingNewMode.Instance.NeedReCheckTips = true; // this one and the next tell their listeners
        ClosetMode.Instance.NeedReCheckTips = true;
    }

    private void Fun_3_50(INetData data) => Mode.UpdateZdy(data.Read<RoleGmZhyListMsg_3_50>().zhyList);

    private void Fun_3_52(INetData data)
    {
        var message = data.Read<RoleExpBuffMsg_3_52>();
        Mode.UpdateWorldLv(message.worldLvl, message.addPercent);
    }

    /// <summary>A refusal may name the mode that holds.</summary>
    private void Fun_3_53(INetData data)
    {
        var message = data.Read<RoleChangePkModeMsg_3_53>();
        if (!Refused(message.code) || message.pkMode != 0) Mode.OnChangePKMode(message.pkMode);
    }

    private void Fun_3_64(INetData data)
    {
        foreach (var change in data.Read<RoleAttrUpdateMsg_3_64>().changeList)
            if (change is { key: ChatBubbleKey, value: [var bubble, ..] }) Me.chatBeautify = (byte)bubble;
    }

    private void Fun_3_65(INetData data) => IfGranted(data.Read<RoleOnlineHookMsg_3_65>(), message => Mode.UpdateOnLineHookValue(message.exp));
    private void Fun_53_0(INetData data) => ExperienceMode.Instance.UpdateMoney(data.Read<LivenessCoinMsg_53_0>().value);
}
