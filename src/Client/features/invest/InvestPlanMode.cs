namespace com.game.module.Invest;

[Unbuilt]
public sealed partial class InvestPlanMode : BaseMode<InvestPlanMode>
{
    public void CheckMouthCardTips() { }
}
