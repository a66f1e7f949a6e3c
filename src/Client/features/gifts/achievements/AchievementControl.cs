/*
 * Sends the achievement requests of group 37 and passes the replies to AchievementMode. GetInfo
 * asks for the whole list, which 37_1 brings; 37_3 then updates one group at a time, and 37_2 and
 * 37_4 answer the claims. Points and titles come by 37_10 to 37_12. On the Korean platform some
 * claims and title upgrades are also reported to the SDK.
 */
namespace com.game.module.Achievements;

public sealed partial class AchievementControl : BaseControl<AchievementControl>
{
    /// <summary>What the Korean platform is told of, by the achievement that is claimed and by the title that is left behind.</summary>
    private static readonly Dictionary<uint, string> ClaimEvents = new()
    {
        [11209] = "Fight4", [11210] = "Fight6", [12102] = "Login3", [12104] = "Login5", [12107] = "Login8", [12205] = "Login6", [12207] = "Login10",
    };
    /// <summary>
    /// The key is the level held when the upgrade is asked for, so leaving level 0 reports
    /// "Title1".
    /// </summary>
    private static readonly Dictionary<uint, string> TitleEvents = new() { [0] = "Title1", [4] = "Title2", [9] = "Title3" };

    private static AchievementMode Mode => AchievementMode.Instance;

    public void GetInfo() => Send(Module_37.write_37_1());

    public void GetReward(uint id)
    {
        // Reported as the claim is sent, without waiting for the reply. Ids outside the table
        // report nothing.
        Report(ClaimEvents, id);
        SendOnce(Module_37.write_37_2((ushort)id));
    }

    public void GetRewardAll(List<ushort> list)
    {
        foreach (var id in list) Report(ClaimEvents, id);
        SendOnce(Module_37.write_37_4(list));
    }

    public void CallLvlUp()
    {
        Report(TitleEvents, MeVo.instance.AchieveLvl);
        SendAndWait(Module_37.write_37_11());
    }

    private static void Report(Dictionary<uint, string> events, uint key)
    {
        if (GameConst.IsKr && events.TryGetValue(key, out var name)) Main.MySDKManager.extFunc(name, "");
    }

    private void Fun_37_1(INetData data)
    {
        var message = data.Read<AchieveAchieveMsg_37_1>();
        // The whole list replaces Info first; then the ids that can already be claimed are marked
        // as announced, so that a later 37_3 does not pop them up as news.
        Mode.UpdateInfo(message);
        Mode.UpdateMessageAchieve(message);
    }

    private void Fun_37_2(INetData data) => IfGranted(data.Read<AchieveGetRewardMsg_37_2>(), message => Mode.OnGetReward(message.id));

    private void Fun_37_3(INetData data)
    {
        var message = data.Read<AchieveUpdateMsg_37_3>();
        Mode.UpdateAchieve(message);
        Mode.OpenMessageView(message);
    }

    /// <summary>A refusal may come after some were claimed; those are listed.</summary>
    private void Fun_37_4(INetData data)
    {
        var message = data.Read<AchieveBatchGetRewardMsg_37_4>();
        // Called for its own effect only: the answer is ignored and the list below is taken in
        // either way.
        Refused(message.code);
        Mode.OnGetRewardAll(message.list);
    }

    private void Fun_37_10(INetData data) => Mode.UpdatePoint(data.Read<AchievePointMsg_37_10>().point);
    /// <summary>
    /// Only the point listeners are woken here; the new level itself is set by 37_12.
    /// </summary>
    private void Fun_37_11(INetData data) => IfGranted(data.Read<AchieveUpgradeTitleMsg_37_11>(), _ => Mode.UpdatePoint());

    private void Fun_37_12(INetData data)
    {
        var message = data.Read<AchieveUpdateTitleMsg_37_12>();
        // The message may be about anyone. The player's own level goes through the mode, which
        // notifies its listeners; another player is updated directly, and one that PlayerMgr does
        // not know is skipped.
        if (message.roleId == MeVo.instance.Id) Mode.UpdateLvl(message.lvl);
        else if (PlayerMgr.instance.getPlayer(message.roleId) is { } other)
        {
            other.AchieveLvl = message.lvl;
            other.UpdateTitleInfo();
        }
    }
}
