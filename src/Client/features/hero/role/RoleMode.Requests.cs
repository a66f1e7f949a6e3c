namespace com.game.module.Role;

// What is asked of the server. The answers come to the control.
public sealed partial class RoleMode
{
    private const byte AllPlaces = 0;

    public void RequestOtherRoleInfo(ulong id) => SendAndWait(Module_3.write_3_3(id));

    public void UpdateMoney() => Send(Module_3.write_3_5());

    public void SendHeroHpAndMagic(ulong hp, uint mp) => Send(Module_3.write_3_6(hp, mp));

    /// <param name="type">1 here, for diamonds or for nothing; 2 here, with a scroll of revival; 3 in town; 4 where the map is safe.</param>
    public void ReLife(byte type = 1) => SendOnce(Module_3.write_3_20(type));

    public void BuyVigour(byte type) => SendOnce(Module_3.write_3_40(type));

    public void SetPKMode(byte pkMode) => Send(Module_3.write_3_53(pkMode));

    /// <summary>Lets the game go on without its player (1), or ends that (0).</summary>
    public void UpdateOnLineHookState(byte hook) => Send(Module_3.write_3_65(hook));

    /// <summary>The hero gets up from that, as any deed makes him. False if he did not rest.</summary>
    public bool GetUp()
    {
        if (!MeVo.instance.isOnlineHook()) return false;
        UpdateOnLineHookState(0);
        MeVo.instance.StateFlag &= ~(1u << GameConst.STATE_POS_ONLINE_HOOK); // the server says so too, but a held key does not wait for that
        return true;
    }

    public void SyncMpChange() => Send(Module_13.write_13_18((ushort)MeVo.instance.CurMp));

    [At(FirstEntry.EquipSlots)]
    public void SGetEquipPosList() => Send(Module_14.write_14_2(AllPlaces));

    /// <summary>The server may have given the hero up while the link was lost.</summary>
    [At(AskAgain.Rest)]
    private void GoOnResting()
    {
        if (MeVo.instance.isOnlineHook()) UpdateOnLineHookState(1);
    }

    [At(NewVisit.OnlineHook)]
    private void TakeOver() => UpdateOnLineHookState(0);
}
