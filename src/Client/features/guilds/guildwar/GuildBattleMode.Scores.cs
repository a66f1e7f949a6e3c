/*
 * Keeps the war's figures as the server last told them. GuildBattleControl calls the update
 * methods, which store first and raise the event second, so that a listener reading the mode finds
 * the new values. The ranking is the exception to plain replacing: its pages gather in one list,
 * which GuildPreBattleView empties along with PageCur.
 */
namespace com.game.module.GuildWar;

// Points and rankings.
public sealed partial class GuildBattleMode
{
    /// <summary>
    /// Matched by number with the type of a record change, so the order must stay: Kills is 1,
    /// Title 5 and GuildScore 9.
    /// </summary>
    private enum Figure : byte { Kills = 1, Assists, Deaths, Fighters, Title, Score, Bonus, GuildRank, GuildScore }

    /// <summary>The goals that have been claimed, by their points; none until the server has told.</summary>
    public List<ushort>? listRewardGet { get; private set; }

    public uint Score { get; private set; }

    /// <summary>0 while the guild is not ranked.</summary>
    public byte GuildPos { get; private set; }
    public uint GuildScore { get; private set; }
    public uint GuildKill { get; private set; }

    /// <summary>
    /// The last page received, or 0 when none is held. It can be set from outside because the melee
    /// window resets it together with ListRankInfo.
    /// </summary>
    public byte PageCur { get; set; }
    public byte PageSum { get; private set; }
    public List<PGuildWarScoreRank> ListRankInfo { get; } = [];

    /// <summary>The totems and the best fighters of the second stage, and how many of the player's guild are on its field.</summary>
    public List<PGuildWarTotemRank>? Totems { get; private set; }
    public List<PGuildWarRoleRank> Fighters { get; private set; } = [];
    public byte EnterNum { get; private set; }

    /// <summary>The guilds of the last war.</summary>
    public List<PGuildWarRank> LastWar { get; private set; } = [];

    /// <summary>
    /// Null until message 55_8 has come; later changes are written into this same object.
    /// </summary>
    public GuildWarRealRecordMsg_55_8? RealRecord { get; private set; }
    public int PreBattleTitle { get; private set; }

    /// <summary>Until the server has told, nothing is offered.</summary>
    public bool IsGetReward(ushort id) => listRewardGet?.Contains(id) ?? true;

    public void UpdateSelfInfo(GuildWarSelfInfoMsg_55_7 msg)
    {
        // Stored before UpdateReward, whose single event then announces both the score and the
        // claimed goals.
        Score = msg.score;
        UpdateReward(msg.rewardState);
    }

    public void UpdateReward(List<ushort> id)
    {
        // Replaces the whole list, so a caller has to pass every claimed goal and not just the
        // newest.
        listRewardGet = id;
        DataUpdate(UPDATE_SELF_SCORE);
    }

    public void UpdateRankInfo(GuildWarScoreRankMsg_55_6 msg)
    {
        GuildPos = msg.guildPos;
        GuildScore = msg.guildScore;
        GuildKill = msg.guildKill;
        PageCur = msg.page;
        PageSum = msg.sum;
        // Pages are appended, not compared. Asking for page 1 again without clearing first would
        // list its guilds twice.
        ListRankInfo.AddRange(msg.info);
        // Two events, because the message brings the own guild's figures as well as a page of the
        // ranking.
        DataUpdate(UPDATE_SELF_SCORE);
        DataUpdate(UPDATE_RANK_INFO);
    }

    public void UpdateRealRecord(GuildWarRealRecordMsg_55_8 msg)
    {
        RealRecord = msg;
        DataUpdate(UPDATE_REAL_RECORD);
    }

    public void UpdateRecord(List<PGuildWarRecordUpdate> list)
    {
        // Changes need a full record to go into. Those that come before it are dropped, the title
        // among them.
        if (RealRecord is not { } record) return;
        // Each val is the new figure and not a difference: Kills with 12 makes it 12, whatever it
        // was. The casts cut to the field's size, so the fighters and the guild's rank have to
        // stay within 255. An unknown type is passed over.
        foreach (var change in list)
            switch ((Figure)change.type)
            {
                case Figure.Kills: record.kill = (ushort)change.val; break;
                case Figure.Assists: record.assist = (ushort)change.val; break;
                case Figure.Deaths: record.dead = (ushort)change.val; break;
                case Figure.Fighters: record.roleNum = (byte)change.val; break;
                case Figure.Score: record.score = change.val; break;
                case Figure.Bonus: record.hurtAdd = (ushort)change.val; break;
                case Figure.GuildRank: record.guildRank = (byte)change.val; break;
                case Figure.GuildScore: record.guildScore = change.val; break;
                // The title is kept outside the record and has its own event, raised at once; the
                // other figures share the one after the loop.
                case Figure.Title:
                    PreBattleTitle = (int)change.val;
                    DataUpdate(UPDATE_PRE_BATTLE_TITLE);
                    break;
            }
        DataUpdate(UPDATE_REAL_RECORD);
    }

    /// <summary>
    /// The argument is evaluated first, so Totems is already set when the listeners receive the
    /// same list. The methods below work alike, except OnShowMessage, which stores nothing.
    /// </summary>
    public void OnWarTotemRank(List<PGuildWarTotemRank> list) => DataUpdateWithParam(UPDATE_WARTOTEMRANK, Totems = list);

    public void OnWarRoleRank(List<PGuildWarRoleRank> list) => DataUpdateWithParam(UPDATE_WARROLERANK, Fighters = list);

    public void OnEnterNum(byte num) => DataUpdateWithParam(UPDATE_ENTERNUM, EnterNum = num);

    public void OnWarRank(List<PGuildWarRank> list) => DataUpdateWithParam(UPDATE_WARRANK, LastWar = list);

    public void OnShowMessage(string msg) => DataUpdateWithParam(UPDATE_MESSAGE, msg);
}
