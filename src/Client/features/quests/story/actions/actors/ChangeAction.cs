namespace com.game.module.Story;

/// <summary>Gives the hero another shape, or its own again.</summary>
public partial class ChangeAction : LastingAction
{
    public const string TARGET_NPC = "npc", TARGET_ME = "me", TARGET_PET = "pet", TARGET_AWAKE = "awake";

    private const string Flash = "999";
    private const int ByStory = 2, ByNothing = -1;

    private string? targetType;
    private uint Id, attRadio;

    public override void ParseNode(XMLNode node)
    {
        Id = node.Value<uint>("id");
        targetType = node.Attribute("targetType");
        attRadio = node.Needed<uint>("att");
    }

    public override void Run()
    {
        if (Actor(StoryConst.SELF_ID) is not MeDisplay hero) return;
        AwaitModel($"the hero as {targetType} {Id}");
        try { Change(hero, MeVo.instance); }
        catch (Exception error) { GiveUp("ChangeAction error, exception is: " + error); }
    }

    private void Change(MeDisplay hero, MeVo me)
    {
        switch (targetType)
        {
            case TARGET_NPC:
                DisplayCreater.SetMeVoChange(me, Id, Changed);
                hero.ChangeBody(me, true, ByStory, attRadio);
                break;
            case TARGET_ME:
                DisplayCreater.SetMeVoNoChange(me, Changed);
                hero.ChangeBody(me, false, ByNothing, 1);
                break;
            case TARGET_PET:
                DisplayCreater.SetPetChangeVo(me, Id);
                me.ModelLoadCallBack = Changed;
                hero.ChangeBody(me, true, ByStory, attRadio);
                break;
            case TARGET_AWAKE when BaseDataMgr.instance.GetDataById<SysFightAwakeVo>(Id) is { } spirit:
                me.FightSpirit = new() { lvl = (byte)Id, skills = [spirit.skill] };
                me.ModelLoadCallBack = Changed;
                hero.ReLoad();
                break;
            default:
                GiveUp($"there is no shape {targetType} {Id}");
                break;
        }
    }

    /// <summary>The hero's record keeps its callback, so later bodies come here too.</summary>
    private void Changed(BaseDisplay hero)
    {
        if (!finished) EffectMgr.Instance.CreateMainFollowEffect(Flash, hero.GoBase);
        Finish();
    }
}
