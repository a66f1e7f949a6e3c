using System.Net.Sockets;
using Lanternvale.PracticeServer;
using Proto;
using World = Lanternvale.PracticeServer.World;

namespace Lanternvale.Tests.Practice;

/// <summary>Any program of this machine can reach the server's door, and need not behave as the game does.</summary>
public sealed class StrangerTests
{
    [Fact]
    public void An_account_gets_no_more_heroes_than_its_page_has_room_for()
    {
        using var ada = new Caller();
        foreach (var name in (string[])["Bo", "Cleo"]) ada.World.Create("Ada", name, job: 1, sex: 1, server: 1);

        ada.Ask(Module_1.write_1_3("Dan", 1, 1, 1));

        Assert.NotEqual(0, ada.Heard<LoginCreateRoleMsg_1_3>().code);
        Assert.Equal(3, ada.World.Accounts["Ada"].Count);
    }

    [Theory]
    [InlineData("Eve\n[World]")]
    [InlineData("Eve\u0007")]
    [InlineData("Od\u200Bette")]
    [InlineData("Od\u202Eette")]
    [InlineData("Od\u200Dette")]
    [InlineData("\u738B\u200D")]
    [InlineData("Odette\uFE0F")]
    [InlineData("Odette\u3164")]
    [InlineData("Odettina")] // a letter more than the field takes
    public void A_name_is_short_and_holds_nothing_that_cannot_be_seen(string name)
    {
        using var ada = new Caller();

        ada.Ask(Module_1.write_1_3(name, 1, 1, 1));

        Assert.NotEqual(0, ada.Heard<LoginCreateRoleMsg_1_3>().code);
    }

    [Theory]
    [InlineData("Mia\u2764\uFE0F")]
    [InlineData("\u0639\u0644\u06CC\u200C\u0631\u0636\u0627")]
    [InlineData("\u0DC1\u0DCA\u200D\u0DBB\u0DD3")]
    public void Joiners_belong_to_the_names_of_some_scripts_and_to_pictures(string name)
    {
        using var ada = new Caller();

        ada.Ask(Module_1.write_1_3(name, 1, 1, 1));

        Assert.Equal(0, ada.Heard<LoginCreateRoleMsg_1_3>().code);
    }

    [Fact]
    public void Who_says_nothing_gives_way_to_others()
    {
        using var world = new World();
        using var server = new GameServer(0, world);
        List<TcpClient> silent = [.. Enumerable.Range(0, 60).Select(_ => new TcpClient("127.0.0.1", server.Port))];
        for (var i = 0; i < 60; i++) world.Step();
        Assert.Equal(50, server.Sessions.Count());

        world.Step(11);
        for (var i = 0; i < 11; i++) world.Step();

        Assert.Equal(10, server.Sessions.Count());
        silent.ForEach(static one => one.Dispose());
    }

    [Fact]
    public void Who_sends_nothing_but_wrong_frames_is_cut_off()
    {
        using var ada = new Caller();
        var session = ada.Hero.Session!;
        session.ChecksumKey = 5;

        for (var i = 0; i < 99; i++) ada.Ask(Module_1.write_1_0());
        Assert.True(session.IsOpen);
        ada.Ask(Module_1.write_1_0());

        Assert.Equal((false, 100), (session.IsOpen, ada.World.Complaints.Count));
        ada.World.Complaints.Clear();
    }
}
