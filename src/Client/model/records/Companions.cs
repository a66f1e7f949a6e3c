namespace com.game.vo;

// Those who follow a player without fighting for themselves. Each knows its kind by an id; a new id brings the new kind's row.

/// <summary>The guardian sprite.</summary>
public class GuardVo : BaseRoleVo
{
    public int guardID;
    public PlayerDisplay? MasterDisplay;
}

/// <summary>The elf.</summary>
public class ElfNVo : BaseRoleVo
{
    private DesignRow<SysElfVo> row;

    public uint m_ElfId;
    public PlayerDisplay? m_MasterDisplay;

    public SysElfVo? ElfNInfo => row.Of(m_ElfId);
}

/// <summary>The holy relic.</summary>
public class HolyVo : BaseRoleVo
{
    private DesignRow<SysHolyVo> row;

    public uint m_HolyId;
    public PlayerDisplay? m_MasterDisplay;

    public SysHolyVo? ElfNInfo => row.Of(m_HolyId);
}

/// <summary>The spellbook.</summary>
public class SpellbookVo : BaseRoleVo
{
    private DesignRow<SysSpellbook> row;

    public uint m_Lvl;
    public PlayerDisplay? m_MasterDisplay;

    public SysSpellbook? SpellbookInfo => row.Of(m_Lvl);

    public SysSkillBaseVo? TalentSkill => SpellbookInfo is { } book ? BaseDataMgr.instance.GetDataById<SysSkillBaseVo>(book.talent_skill) : null;
}

/// <summary>Someone whom a task sends along with the player.</summary>
public class ConvoyTaskVo : BaseRoleVo
{
    private DesignRow<SysTaskConveyVo> row;

    public uint TaskID;

    public SysTaskConveyVo? SysTaskConveyVo => row.Of(TaskID);
}

/// <summary>A design row that is looked up again when its id has changed.</summary>
internal struct DesignRow<T> where T : class, IDesignRow
{
    private T? _row;

    public T? Of(uint id) => _row?.Key == id ? _row : _row = BaseDataMgr.instance.GetDataById<T>(id);
}
