/*
 * Fills a row's two texts, the winner and the prize, from either of two kinds of log entry.
 */
namespace com.game.module.Roulette;

/// <summary>A line of the winners. The player's own stand out.</summary>
public sealed class RouletteRewardLogItem : ListRow
{
    public void setInfo(PLuckyRouletteLog line)
    {
        var color = ColorOf(line.name, "[9d7354]");
        Text("name", $"[9d7354]{Word("RouletteRewardLogItem_400")}[-] {color}{Verbatim(line.name)}");
        ShowPrize(color, line.num, GoodsNames.Coloured(line.goodsId));
    }

    public void setInfo(RouletteRewardLogVO vo)
    {
        var color = ColorOf(vo.playerName, "[ffffff]");
        Text("name", color + Verbatim(vo.playerName));
        // Goods without a plain name get a general word instead.
        ShowPrize(color, vo.num, GoodsNames.Plain(vo.goodsID) is { Length: > 0 } name ? name : Word("RouletteRewardLogItem_300"));
    }

    private static string ColorOf(string winner, string usual) => winner == MeVo.instance.Name ? "[5b3818]" : usual;

    /// <summary>
    /// The winner's colour is closed before the goods name and opened again after it, so a name
    /// that brings its own colour keeps it.
    /// </summary>
    private void ShowPrize(string color, uint count, string name) =>
        Text("reward", $"{color}{count}{Word("RouletteRewardLogItem_200")}[-] {name}{color}{Word("RouletteRewardLogItem_100")}");
}
