namespace Lanternvale.PracticeServer.Rules;

/// <summary>The whole list of a location; after it the client hears only of changes.</summary>
public static class GoodsListRules
{
    public static object On(Hero hero, Request_5_1 request) => new GoodsInfoMsg_5_1 { repos = request.repos, goodsInfo = hero.Goods[request.repos] };
}
