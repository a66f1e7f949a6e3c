namespace Lanternvale.PracticeServer.Rules;

/// <summary>What a hero is told on the next map, since a change of map closes all windows.</summary>
public static class ArrivalRules
{
    private sealed class News
    {
        public List<object> Messages = [];
    }

    public static void SendOnArrival(this Hero hero, object message) => hero.Note<News>().Messages.Add(message);

    /// <summary>Shows there what has been given here.</summary>
    public static void ShowOnArrival(this Hero hero, List<PGoodsSimple> reward)
    {
        if (reward.Count > 0) hero.SendOnArrival(new GoodsRewardPopUpMsg_5_21 { reward = reward });
    }

    public static void On(Hero hero, Arrived _)
    {
        var news = hero.Note<News>();
        news.Messages.ForEach(hero.Send);
        news.Messages = [];
    }
}
