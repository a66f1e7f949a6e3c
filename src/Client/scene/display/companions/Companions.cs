namespace com.world.bases;

/// <summary>The guardian sprite.</summary>
public partial class GuardDisplay : ActionDisplay
{
    public GuardEffectControler? effectControler { get; private set; }

    public override void AddScript(SceneObject go)
    {
        if (go.Get<BaseControler>() != null || GoCloth == null) return;
        var controler = Control(go.Add<BaseControler>());
        var ai = go.GetOrAdd<GuardBaseController>();
        ai.guardVo = Vo as GuardVo;
        ai.baseControler = controler;
        ai.actionMgr = GoCloth.Get<ActionMgr>();
        effectControler = GoCloth.GetOrAdd<GuardEffectControler>();
        TakeBox(touchable: false);
    }
}

public partial class SpellbookDisplay : ActionDisplay
{
    public override void AddScript(SceneObject go)
    {
        if (go.Get<ActionControler>() != null) return;
        var controler = Control(go.Add<ActionControler>());
        var ai = go.GetOrAdd<SpellbookAiController>();
        ai.m_SpellbookVo = Vo as SpellbookVo;
        ai.baseControler = controler;
        ai.m_actionMgr = GoCloth?.Get<ActionMgr>();
        TakeBox(touchable: false);
    }
}

/// <summary>The holy relic. Only panels show it.</summary>
public partial class HolyDisplay : ActionDisplay
{
    /// <summary>An effect on the relic, and the bone where it hangs.</summary>
    public SceneObject? m_EffectObj, m_EffectPos;

    public void DisposeEffect()
    {
        Dispose(m_EffectObj);
        m_EffectObj = null;
    }
}

/// <summary>Looks like a player and follows one.</summary>
public partial class FollowDisplay : PlayerDisplay
{
    public override SkillSynType GetSkillSynType() => SkillSynType.FOLLOW;

    public override void AddScript(SceneObject go)
    {
        if (!GoesOnIn(touchable: false)) Equip<PlayerControler, FollowAIController>(touchable: false).DeathController = null; // nobody asks whether a copy has died
    }
}
