namespace com.game.module.Story;

/// <summary>An actor takes an action state: by casting the skill that belongs to it, if it has one.</summary>
public partial class SpellAction : LastingAction
{
    private const float UsualDelay = 0.5f;

    protected string? createId;
    protected int skill;
    protected bool repeat;
    private float delay;

    public override void ParseNode(XMLNode node)
    {
        Read(node, "skill");
        repeat = node.Flag("repeat");
    }

    public override void Run()
    {
        if (Actor(createId)?.Controller is not { } body) return;
        body.ACTControler?.SetImmediately(ActionState.NAME_IDLE);
        if (Slot() is { } slot) body.SkillController?.RequestUseSkill(slot);
        else body.ACTControler?.SetState(skill);
        if (createId == StoryConst.SELF_ID && skill == ActionState.DEATH) StatisLog.MeStoryDead();
        FinishAfter(delay > 0 ? delay : UsualDelay);
    }

    protected void Read(XMLNode node, string stateAttribute)
    {
        createId = node.Attribute("id");
        skill = node.Value<int>(stateAttribute);
        delay = node.Number("delay");
        block = node.Flag("block");
    }

    /// <summary>Players cast all that they have, the pet its four blows, a monster three, an NPC nothing.</summary>
    private int? Slot()
    {
        const int rollSlot = 8, fourthSkillSlot = 7;
        var isPlayer = createId == StoryConst.SELF_ID || Story.GetSpecialRole(createId) != 0;
        var last = isPlayer ? ActionState.SKILL3
            : createId == StoryConst.SELF_PET_ID ? ActionState.ATTACK4
            : Story.GetCreateAction(createId) is { IsMonster: true } ? ActionState.ATTACK3 : ActionState.IDLE;
        return skill switch
        {
            ActionState.ROLL when isPlayer => rollSlot,
            ActionState.SKILL4 when isPlayer => fourthSkillSlot,
            >= ActionState.ATTACK1 when skill <= last => skill - ActionState.ATTACK1,
            _ => null,
        };
    }
}

public partial class PoseAction : SpellAction
{
    public override void ParseNode(XMLNode node) => Read(node, "pose");
}
