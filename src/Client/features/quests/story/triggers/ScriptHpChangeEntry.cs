namespace com.game.module.Story;

/// <summary>The health of the hero (id "-1") or of a kind of monster has changed. It is compared in points, and the level plays no part.</summary>
public partial class ScriptHpChangeEntry : ScriptBaseEntry
{
    public string RoleType = "", Id = "";
    public string? hpComparator, hpValue;

    public override void ParseNode(XMLNode node)
    {
        base.ParseNode(node);
        hpComparator = comparator;
        hpValue = value;
        RoleType = Condition(node, "roleType") ?? "";
        Id = Condition(node, "id") ?? "";
    }

    public override bool Equals(ScriptBaseEntry other) =>
        other is ScriptHpChangeEntry hurt && hurt.RoleType == RoleType && hurt.Id == Id && HpChangeMatch();

    public bool HpChangeMatch()
    {
        if (string.IsNullOrEmpty(hpComparator) || string.IsNullOrEmpty(hpValue)) return true;
        BaseRoleVo? role = RoleType == StoryConst.MONSTER ? MonsterMgr.Instance.GetMonsterWithConfigId(Id) : MeVo.instance;
        return role != null && Holds(role.CurHp, hpComparator, hpValue);
    }
}
