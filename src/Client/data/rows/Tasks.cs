/*
 * Holds plain data rows for tasks, escort tasks, special tasks and chapters. Task numbers are
 * signed in some fields and unsigned in others, and some requirements are text that must be parsed
 * before use. Rewards of a task are spread over several numeric fields and one text field, not
 * gathered in one list.
 */
namespace com.game.data;

public partial class SysTask
{
    public uint unikey;
    public int taskId;
    public string name;
    public uint npcStart;
    /// <summary>
    /// Text, although npcStart and npcEnd are numbers, so the three cannot be read in the same way.
    /// </summary>
    public string npcMid;
    public uint npcEnd;
    public int order;
    public string change, trace_accept, accept_text, trace_uncom, uncom_text, trace_com, com_text;
    public int type, subType;
    public uint[] ins_req;
    public bool processShow, auto_com;
    /// <summary>
    /// Separate numbered fields, so stepping through the lines of talk means naming each one; an
    /// unassigned line is null.
    /// </summary>
    public string talk_accept_1, talk_accept_2, talk_accept_3, talk_com_1, talk_com_2, talk_com_3, talk_mid;
    /// <summary>
    /// Unsigned, while taskId is signed: look one up among int keys only after a cast.
    /// </summary>
    public uint pre_task, next_task, give_goods;
    public string talk_uncom, level;
    public int accept_icon, uncom_icon, com_icon, times;
    public string kill_monster;
    public uint talk;
    public string req;
    public int exp, gold, diam, spirit, star;
    public bool ir_pro_limit;
    public string item_reward;
    public int guild_exp, guild_con, guild_mon_exp;
}

public partial class SysTaskOrderVo
{
    public uint unikey, id, order;
}

/// <summary>Escort tasks.</summary>
public partial class SysTaskConveyVo
{
    /// <summary>
    /// Unsigned here but signed in SysTask; comparing the two goes through long.
    /// </summary>
    public uint unikey, taskId;
    public string name;
    public uint model, print, model_ratio, speed;
    public uint[] map;
}

public partial class SysSpecialTaskVo
{
    public uint unikey;
    public string text, name;
    public uint icon;
    public string action;
    public uint effect;
    public uint[][] target;
}

public partial class SysChapterVo
{
    public uint unikey, id;
    public string name;
    public uint type, elf, task_finish;
    public string condition_desc, title_desc, talk;
    public int skillicon;
}

/// <summary>Chapter rewards by condition.</summary>
public partial class SysChapterReward
{
    public uint unikey, id, chapter;
    public int condition;
    public string name;
    /// <summary>
    /// A single number, not a list, so it does not itself contain items and amounts.
    /// </summary>
    public int reward, go;
}

/// <summary>Chapter gathering entries.</summary>
public partial class SysChapterGatherVo
{
    public uint unikey, id, chapter;
    public string name;
    public uint icon, task_id;
    public string condition_desc;
    public uint[] att;
}
