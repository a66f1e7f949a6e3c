/*
 * Tests how the list of servers is read, fetched again and used. Most tests hand small XML texts
 * straight to SelectServerMode or ServerListInfo; one fetches the list from a local web server
 * that fails at first. SelectServerMode outlives a test, so it is cleared before a list is loaded.
 */
using com.game.account;
using com.game.start;
using Lanternvale.Engine;
using Lanternvale.PracticeServer.Http;
using Lanternvale.Tests.Framework;

namespace Lanternvale.Tests.Account;

public class ServerListTests
{
    /// <summary>
    /// A complete entry but for its id; tests change single values by replacing text, so the
    /// spelling must stay as it is. The last space keeps the final quote apart from those that end
    /// the literal.
    /// </summary>
    private const string Good = """show_id="1" name="n" ip="h" port="1" state="5" state_desc="" open_time="" to_last="0" """;

    [Fact]
    public void A_damaged_entry_does_not_lose_the_list()
    {
        using var game = new Game();
        SelectServerMode.Existing?.Clear();
        var servers = SelectServerMode.Instance;
        // Of the four entries the second has an unreadable id and the third no attributes at all;
        // the first and the last must survive.
        servers.SetServerListInfo(Nodes($"""<server id="1" {Good}/><server id="?" {Good}/><server/><server id="4" {Good.Replace("show_id=\"1\"", "show_id=\"4\"")}/>"""), null, true, true);
        Assert.Equal([1, 4], servers.serverIdList);
        Assert.Equal(4, servers.GetServerInfoByShowId(4)!.Id);
    }

    [Fact]
    public void A_list_that_did_not_come_is_asked_for_again()
    {
        using var game = new Game();
        using var web = new WebServer();
        SelectServerMode.Existing?.Clear();
        ClientUpdate.ChosenDomain = web.Address;
        web.Faults[".xml"] = WebFault.Missing;
        new SceneObject("sign-in").Add<ServerListInfo>().GetServerInfo(force: true);
        game.StepUntil(static () => ServerListInfo.IsMissing, "the first attempt's end");
        // From here the list can be had, and it must come without a second call to GetServerInfo.
        web.Faults.Clear();
        game.StepUntil(static () => SelectServerMode.Instance.serverList.Count > 0, "the list");
        ClientUpdate.ChosenDomain = null;
    }

    /// <summary>
    /// In these rows the lowest state wins wherever it stands: in "3,4,1" that is the third server.
    /// Between equals the first is taken.
    /// </summary>
    [Theory]
    [InlineData("2,2", 1)] // the last one of a group is never drawn
    [InlineData("3,4,1", 3)]
    [InlineData("4,3", 2)]
    [InlineData("4", 1)]
    public void Newcomers_are_offered_the_best_server(string states, int id)
    {
        using var game = new Game();
        SelectServerMode.Existing?.Clear();
        // Ids count from 1 in the order of the states, so "4,3" makes server 1 with state 4 and
        // server 2 with state 3.
        var nodes = states.Split(',').Select((state, i) =>
            $"""<server id="{i + 1}" {Good.Replace("show_id=\"1\"", $"show_id=\"{i + 1}\"").Replace("state=\"5\"", $"state=\"{state}\"")}/>""");
        SelectServerMode.Instance.SetServerListInfo(Nodes(string.Concat(nodes)), area: null, isUpdate: true, onlyShowOne: true);
        Assert.Equal(id, SelectServerMode.Instance.GetDefaultServer()!.Id);
    }

    [Fact]
    public void Areas_without_a_replacement_take_the_next_one()
    {
        // Area 5 names no replacement and takes the 9 of area 6 behind it; area 7 has nobody
        // behind it and keeps 0.
        Assert.Equal([new(5, 1, 9), new(6, 1, 9), new(7, 3, 0)], ListArea.Read("5_1,6_1$9,7_3"));
        Assert.Equal([new(3, 1, 0)], ListArea.Read("nonsense,3_1"));
    }

    /// <summary>
    /// Area 10 stands for area 9 and lends it a name only when area 9 brings none, in whichever
    /// order they come.
    /// </summary>
    [Theory]
    [InlineData("9_1,10_1$9", "Area 9")]
    [InlineData("10_1$9,9_1", "Area 9")]
    [InlineData("10_1$9", "Area 10")]
    public void A_tab_that_stands_for_other_areas_keeps_its_own_name(string areas, string name)
    {
        Lanternvale.Engine.Headless.Start();
        foreach (var area in ListArea.Read(areas))
            ServerListInfo.Take($"""<?xml version="1.0"?><serverList><config><tab name="Area {area.Number}"/></config></serverList>""", area, false, false);
        Assert.Equal(name, ServerListInfo.GetTabName(9));
    }

    /// <summary>
    /// Wraps the entries in one root element, so that a text may hold several.
    /// </summary>
    private static IReadOnlyList<XMLNode> Nodes(string text) => XMLParser.Parse($"<a>{text}</a>")!.First("a")!.Children;
}
