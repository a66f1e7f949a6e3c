namespace com.game.vo;

/// <summary>The dancer who follows a player.</summary>
public class DancerVo : BaseRoleVo
{
    private string ownName = "";

    public PlayerVo? MasterVo;
    public PlayerDisplay? MasterDisplay;
    public byte group, set;

    public uint dancerId { get; set; }

    /// <summary>The name that her master has given her, or that of her kind.</summary>
    public new string Name { get => ownName != "" ? ownName : SysAdvance?.name ?? ""; set => ownName = value; }

    public SysDancerAdvanceVo? SysAdvance => field ??= BaseDataMgr.instance.GetDataById<SysDancerAdvanceVo>(dancerId);

    public List<DancerNormalSkillVo> normalSkillList => CreateDancerNormalSkillList(dancerId);

    /// <summary>A dancer has one skill and always knows it.</summary>
    public static List<DancerNormalSkillVo> CreateDancerNormalSkillList(uint dancerId) =>
        BaseDataMgr.instance.GetSysDancerAdvance(dancerId) is { } dancer ? [new() { id = dancer.talent_skill, isOpen = true }] : [];
}

public class DancerNormalSkillVo
{
    public uint id;
    public bool isOpen;

    public SysSkillBaseVo? skillInfo => field ??= BaseDataMgr.instance.GetSysSkillBaseVo(id);
}
