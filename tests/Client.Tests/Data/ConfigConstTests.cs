/*
 * Checks that settings stored as text are read as a number or a list, with 0 or an empty list for
 * unknown names.
 */
using com.game.consts;

namespace Lanternvale.Tests.Data;

public class ConfigConstTests
{
    [Fact]
    public void Values_are_a_number_or_a_list()
    {
        var config = new ConfigConst { configDatas = { ["one"] = "42", ["word"] = "many", ["list"] = "(1,2,-3)", ["none"] = "[]" } };
        Assert.Equal((42, 0, 0), (config.GetConfigData("one"), config.GetConfigData("word"), config.GetConfigData("unknown")));
        Assert.Equal([1, 2, -3], config.GetConfigDatas("list"));
        Assert.Empty(config.GetConfigDatas("unknown"));
        // Brackets with nothing between them are an error, unlike an unknown name.
        Assert.Throws<FormatException>(() => config.GetConfigDatas("none"));
    }
}
