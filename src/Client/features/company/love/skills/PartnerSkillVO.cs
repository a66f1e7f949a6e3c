namespace com.game.module.Love;

/// <summary>One of a couple's skills. Until the server reports it, it is locked and shows its first level.</summary>
public sealed class PartnerSkillVO(SysPartnerSkillVo vo)
{
    public readonly SysPartnerSkillVo vo = vo;
    private PLoveSkill? p;

    public SysSkillBaseVo skill { get => field ??= Row((uint)vo.skill)!; private set; }

    public int id => vo.id;
    public int unLockLoveValue => vo.qinmi;
    public int skillIcon => skill.icon;
    public string skillName => skill.name;
    public int skillLevel => skill.skill_lvl;
    public string skillDesc => skill.desc;
    public string? nextSkillDesc => isMaxLevel ? null : Row((uint)skill.next)?.desc;

    public bool isLocked => p == null;
    public bool isMaxLevel => skill.next == 0;

    public uint consumeItemId => Cost?[0] ?? 0;
    public uint needConsumeItemNum => Cost?[1] ?? 0;

    /// <summary>Above 1 when more was fed than is needed.</summary>
    public float curProgress => Grows && needConsumeItemNum != 0 ? (float)p!.sum / needConsumeItemNum : 0;

    public bool canUpgrade => Grows && p!.sum >= needConsumeItemNum;
    public bool canFeed => Grows && GoodsMode.Instance.getGoodsCountInBag(consumeItemId) > 0;

    private bool Grows => !isLocked && !isMaxLevel;
    private uint[]? Cost => vo.goods.ElementAtOrDefault(skillLevel - 1);

    public void updateProgress(uint sum) => p?.sum = sum;

    public void updatePSkill(PLoveSkill p)
    {
        this.p = p;
        skill = Row(p.skillid) ?? skill;
    }

    private static SysSkillBaseVo? Row(uint id) => BaseDataMgr.instance.GetDataById<SysSkillBaseVo>(id);
}
