namespace Lanternvale.PracticeServer.Rules;

/// <summary>Each try has its own luck; it has failed only when none has worked.</summary>
public static class SynthesisRules
{
    public static object On(Hero hero, Request_5_27 request)
    {
        hero.NeedGate(UIGuideConst.UI_SYNTHESIS);
        var recipe = Row<SysCombineVo>(request.id);
        Need(request.num > 0 && (recipe.job == 0 || recipe.job == hero.Job), No.NotNow);
        hero.NeedRoom(Item(recipe.target[0], recipe.target[1] * request.num));
        var isBound = hero.Pay(request.bindFirst, Items([.. recipe.formula, recipe.cost]).Times(request.num));
        var made = Enumerable.Range(0, request.num).Count(_ => hero.Chance.Hits((int)recipe.chance));
        if (made > 0) hero.Give(Item(recipe.target[0], recipe.target[1] * made, isBound));
        return new GoodsSynthetiseMsg_5_27 { id = request.id, num = (ushort)made, isSuccess = made > 0 };
    }
}
