namespace com.game.module.Guild;

// What the player has done for guilds, and the skills learned for it. Both stay with the player.
public sealed partial class GuildMode
{
    /// <summary>The rows of the price table that tell what each prayer costs, and the devotion it brings.</summary>
    public const uint MONEYID_QIFU_CONSUME = 4605, MONEYID_QIFU_GET = 4606;

    /// <summary>The first level of each skill, for those that the player does not have yet.</summary>
    public readonly uint[] initGuildSkills = [70001, 71001, 72001, 73001, 74001, 75001];

    public uint Devotion
    {
        get;
        set
        {
            field = value;
            if (OwnMembers is { } own && GetMember(own.list, Me.Id) is { } mine)
            {
                mine.devotion = value;
                mine.totalDevotion = totalDevotion;
            }
            DataUpdate(UPDATE_DEVOTION);
        }
    }

    public uint totalDevotion { get; private set; }

    /// <summary>Up to this much, the player is not pressed to spend it.</summary>
    public uint totalDevotionLimit => 200;

    /// <summary>The money of the guild's store.</summary>
    public uint contribution { get; private set; }

    /// <summary>No message tells of worship; the management panel shows these all the same.</summary>
    public uint worshipedTime { get; set; }
    public uint worshipReward { get; set; }

    public byte prayTimes { get; private set; }
    public byte maxPrayTimes { get; private set; } = 3;

    /// <summary>The place among those who pray; 0 for none.</summary>
    public byte Pos { get; private set; }

    /// <summary>The present level of each skill; none until the server has told.</summary>
    public List<uint>? GuildSkills { get; private set; }

    /// <summary>The level that was reached last.</summary>
    public uint LearnSkillId { get; private set; }

    public static SysSkillBaseVo? SkillOf(uint id) => BaseDataMgr.instance.GetDataById<SysSkillBaseVo>(id);

    public void UpdateGuildDevotionInfo(GuildDevotionInfoMsg_31_38 m)
    {
        totalDevotion = m.totalDevotion;
        Devotion = m.devotion;
        DataUpdate(UPDATE_GUILD_DEVOTIONINFO);
    }

    public void UpdateContribution(uint v)
    {
        contribution = v;
        DataUpdate(UPDATE_CONTRIBUTION);
    }

    public void UpdatePrayInfo(byte cur, byte max, byte pos)
    {
        prayTimes = cur;
        maxPrayTimes = max;
        Pos = pos;
        DataUpdate(UPDATE_QIFU);
    }

    public void UpdateQifu()
    {
        prayTimes++;
        DataUpdate(UPDATE_QIFU);
    }

    public int SkillListSort(uint a, uint b) => Nullable.Compare(SkillOf(a)?.skill_group, SkillOf(b)?.skill_group);

    public void UpdateGuildSkill(List<uint> skills)
    {
        (GuildSkills = skills).Sort(SkillListSort);
        DataUpdate(UPDATE_GUILD_SKILL_INFO);
    }

    public void UpdateLearnSkill(uint skillId, uint nextId)
    {
        LearnSkillId = nextId;
        (GuildSkills = (GuildSkills ?? []).ConvertAll(id => id == skillId ? nextId : id)).Sort(SkillListSort);
        DataUpdate(UPDATE_GUILD_SKILL_LEARN);
    }

    public uint GetGuildSkillFightPoint() => GuildSkills == null ? 0 : GoodsConst.CalcFightPoint(
        GuildSkills.Select(SkillOf).OfType<SysSkillBaseVo>().GroupBy(static skill => (PropertyConst)skill.key)
            .ToDictionary(static same => same.Key, static same => same.Sum(static skill => skill.data_fixed)), true);
}
