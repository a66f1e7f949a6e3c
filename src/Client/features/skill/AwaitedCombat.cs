namespace com.world.bases;

// What skills and the role ask of the fight, until that has it.

[Unbuilt]
public partial class MarryCruiseAiController : AiControllerBase
{
    public uint Cruisen;
    public ActionControler? ActionController;
    public MarryDisplay? m_MarryDisplay;
    public RoleDisplay? m_MarryA, m_MarryB;
}

public partial class SkillController
{
    [Unbuilt] public System.Numerics.Vector3 syncTargetPoint { get; set; }

    [Unbuilt] public void UseSkillById(uint skillId, int index) { }
}

public partial class MonsterAiController
{
    [Unbuilt] public void TryToUseSpecialSkill(uint skillId, bool isReal) { }
}

public partial class PlayerBeAttackedController
{
    [Unbuilt] public void StopCollect() { }
}

[Unbuilt]
public partial class PassiveSkillController : Component
{
    public void Init() { }
}

public partial class TrumpTalentSkillController
{
    [Unbuilt] public void Relive() { }

    [Unbuilt] public void PetBeAttack(ActionDisplay attackDisplay, ulong cutHp) { }
}

public sealed partial class EffectMgr
{
    [Unbuilt] public void CreateUIEffect(string effectId, System.Numerics.Vector3 pos) { }
}
