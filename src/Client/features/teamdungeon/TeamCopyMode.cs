/*
 * Keeps the state of a team dungeon and tells from the present map which kind of dungeon the
 * player is in. Request49_15 is the one method here that sends a message; the other calls return
 * without effect.
 */
namespace com.game.module.TeamDungeon;

/// <summary>Dungeons for a team, which robots may fill up.</summary>
[Unbuilt]
public sealed partial class TeamCopyMode : BaseMode<TeamCopyMode>
{
    public List<PlayerVo> ListTeammate { get; } = [];

    public bool IsTeammateRobot { get; set; }

    /// <summary>
    /// Shares its map type with IsXiaoLingShi, so the subtype alone tells them apart: 2 here, 8
    /// there. With no map, both are false.
    /// </summary>
    public bool IsTeamCopyMap => MapParser.Instance.MapVo is { type: MapTypeConst.CROSS, subtype: 2 };

    public bool IsXiaoLingShi => MapParser.Instance.MapVo is { type: MapTypeConst.CROSS, subtype: 8 };

    public void SetDamageVo(ulong id, PlayerDisplay display) { }

    public void SendDamageList() { }

    /// <summary>The hero has fallen: with its robots down too, the dungeon is lost.</summary>
    public void SendDeath() { }
    public void Request49_29() { }
    public List<PMemberGrade> teamCopyRateList { get; set; } = [];
    public bool ShowTeamCopyTips() => false;
    public void Request49_15(ulong roleId) => AppNet.gameNet.send(Module_49.write_49_15(roleId));
    public void EnterSceneOk() { }
    public TeamDungeonTeamInfoMsg_49_5 TeamInfo { get; } = new();
    public void Match(byte type, uint mapId) { }
    public void CancelMatch() { }
    /// <summary>
    /// An unknown map gives a null level, and comparing null yields false, so it counts as closed.
    /// A map of level 30 opens at level 30 exactly.
    /// </summary>
    public bool IsOpendCopy(uint mapId) => BaseDataMgr.instance.Find<SysMapVo>(mapId)?.lvl <= MeVo.instance.Level;
    public int remainTime => 0;
}
