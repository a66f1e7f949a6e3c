namespace com.game.vo;

// What the actor can do.
public partial class BaseRoleVo
{
    /// <summary>Skills that come from equipment, and from elves.</summary>
    public List<uint> equipSkillList { get; set => Write(ref field, value); } = [];
    public List<uint> m_ElfNSkillList { get; set => Write(ref field, value); } = [];

    /// <summary>Learned skills, the lowest id first.</summary>
    public List<uint> skills
    {
        get;
        set
        {
            value.Sort();
            Write(ref field, value);
        }
    } = [];

    /// <summary>The normal attack: the first of the learned skills.</summary>
    public SysSkillBaseVo? skillNormalVO => skills is [var first, ..] ? BaseDataMgr.instance.GetSysSkillBaseVo(first) : null;

    public List<uint> refineSkills
    {
        get;
        set
        {
            Write(ref field, value);
            refineDic.Clear();
            foreach (var id in value)
                if (BaseDataMgr.instance.GetDataById<SysSkillRefineVo>(id) is { } refined) refineDic[refined.skill_group] = refined;
        }
    } = [];

    /// <summary>The refinement of each group of skills.</summary>
    public Dictionary<uint, SysSkillRefineVo> refineDic { get; } = [];

    /// <summary>Tells learned skills from those of equipment; unknown ones are dropped.</summary>
    public void SetSkillList(List<uint> list)
    {
        List<uint> learned = [], ofEquipment = [];
        foreach (var id in list)
            if (BaseDataMgr.instance.GetDataById<SysSkillBaseVo>(id) is { } skill)
                (skill.type == SkillConst.SkillType_Equipt ? ofEquipment : learned).Add(id);
        skills = learned;
        equipSkillList = ofEquipment;
    }
}
