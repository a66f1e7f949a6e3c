/*
 * Fills the rows of a ranking from one rank entry. The derived row runs the inherited SetInfo
 * first and then adds at most three rewards.
 */
namespace com.game.module.GemGame;

/// <summary>A line of today's ranking with what its place wins.</summary>
public sealed record DataItemInfo(uint[][] look, PGemRank rank);

public class ItemRankHisInfo : ListRow
{
    public void SetInfo(PGemRank info)
    {
        Text("num", info.pos);
        Text("name", Verbatim(info.name));
        Text("camp", Word(info.camp == Camps.Sugar ? "Camp2048View_100" : "Camp2048View_200"));
        Text("score", info.score);
        Text("grade", info.gemLvl);
        // Backgrounds alternate by place: 1, 2 and 3 get liebiaodi1, liebiaodi2 and liebiaodi1.
        Icon("bg", info.pos % 2 == 1 ? "liebiaodi1" : "liebiaodi2");
    }
}

public sealed class ItemRankDayInfo : ItemRankHisInfo
{
    private const int Slots = 3;

    public void SetInfo(DataItemInfo info)
    {
        SetInfo(info.rank);
        Get<RewardStrip>("reward").Show(info.look.Take(Slots));
    }
}
