namespace com.game.module.Camp;

/// <summary>Each faction's steward serves only its own people, and sends the others to theirs.</summary>
internal sealed class CampFunction() : NpcFunction(UIGuideConst.UI_GUILD_CAMP_FOOD)
{
    private const uint FirstSteward = 100151, SecondSteward = 100152;

    public override void Click(uint npcId)
    {
        var side = MeVo.instance.campGroup;
        if ((npcId, side) is (FirstSteward, 1) or (SecondSteward, 2)) base.Click(npcId);
        else MessageManager.Show(Word(side switch { 1 => "NpcFunctionView_300", 2 => "NpcFunctionView_400", _ => "NpcFunctionView_500" }));
    }
}
