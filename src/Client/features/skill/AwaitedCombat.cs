namespace com.world.bases;

// What skills and the role ask of the fight, until that has it.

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
