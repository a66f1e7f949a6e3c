/*
 * Plays whole sign-ins against a practice server, from the account panel through the choice of a
 * hero into the world, with the refusals, queues and cut links that can come between. A Visit
 * holds the client and its server; its steps are chained, and Until runs the game until a
 * condition holds. The tests then compare what the client shows with the messages that the server
 * has counted, where "1_3" creates a hero and "1_2" selects one.
 */
using com.game;
using com.game.account;
using com.game.manager;
using com.game.module.Chat;
using com.game.module.Confirm;
using com.game.module.SystemSetting;
using com.game.module.Waiting;
using com.game.vo;
using com.world.bases;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Proto;

namespace Lanternvale.Tests.Account;

public sealed class SignInTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new object of this class for each test, so no two tests share a server or its
    /// accounts.
    /// </summary>
    private readonly Visit _visit = new();

    /// <summary>
    /// The text of the dialog on show, or null when there is none, so it can be polled before the
    /// dialog exists.
    /// </summary>
    private static string? Question => ConfirmMgr.Instance.CurrentConfirmView is { visible: true } dialog ? dialog.labTips.Text : null;

    public void Dispose() => _visit.Dispose();

    [Fact]
    public void A_new_player_makes_a_hero_and_finds_it_again()
    {
        _visit.Start().Enter("Wanda").UntilRoles();
        _visit.Until(() => RoleCreateView.Instance.FindInChild<TextInput>("create/right/inp_name")!.Text != "", "a name that somebody has thought of");
        _visit.StartWith("Odessa").Until(() => _visit.IsInWorld, "the way into the world");
        // Distinct keeps the first appearance of each message, so the list shows the order in
        // which they were first sent.
        var requests = _visit.Server.Requests.Where(request => request != "1_7").Distinct().ToList();
        Assert.Equal(["1_9", "1_0", "1_6", "1_1", "1_3"], requests[..5]);
        // Intersect keeps the order of the requests, not that of its argument, so this proves that
        // 11_1 was sent before 4_2.
        Assert.Equal(["11_1", "4_2"], requests.Intersect(["4_2", "11_1"])); // among the first requests of all features
        Assert.Equal(("Odessa", 1), (MeVo.instance.Name, _visit.Count("4_2")));
        // Steps 8001 to 8019 may arrive in any order, but one missing or told twice makes the
        // sequences differ.
        _visit.Until(() => _visit.StepsTold.Order().SequenceEqual(Enumerable.Range(8001, 19)), "each step of the start, told once");
        Assert.True(SystemSettingMode.Instance.sysAutoPickWhite); // what a role has not chosen yet is as usual

        // Forgets the first visit's messages, so that the count of 4_2 below is that of the second
        // alone.
        _visit.Server.Requests.Clear();
        _visit.Start();
        Assert.Equal("Wanda", LoginView.Instance.FindInChild<TextInput>("denglu/inp_account")!.Text);
        _visit.Enter("Wanda").UntilRoles();
        Assert.Equal("Odessa", RoleCreateView.Instance.FindInChild<Label>("select/anchor/role/ScrollView/Grid/0/lab_name")!.Text);
        _visit.StartWith().Until(() => _visit.IsInWorld, "the way into the world");
        Assert.Equal(1, _visit.Count("4_2"));
        Assert.Empty(_visit.Server.Complaints);
    }

    [Fact]
    public void A_name_that_is_taken_is_refused_and_another_one_will_do()
    {
        _visit.Server.World.Create("somebody", "Bram", 1, 1, 1);
        // The forbidden words must have come first, as the client itself turns "Admin" down.
        _visit.Start().Enter("Wanda").UntilRoles().Until(static () => ChatMode.Instance.FilterStringName.Length > 0, "the words that no name may hold");
        _visit.StartWith("Admin");
        // No request went out and nothing is being waited for: the name was refused without the
        // server.
        Assert.Equal((0, false), (_visit.Count("1_3"), WaitingView.Instance.IsOpened));
        _visit.StartWith("Bram");
        // "Bram" passes the client and is refused by the server, hence one request; the creation
        // panel must stay open for another try.
        _visit.Until(() => _visit.Count("1_3") == 1 && !WaitingView.Instance.IsOpened, "the refusal");
        Assert.Equal((RoleCreateView.OpenMode.CreateMode, true), (RoleCreateView.Instance.openMode, RoleCreateView.Instance.IsOpened));
        _visit.StartWith("Bramble").Until(() => _visit.IsInWorld, "the way into the world");
    }

    [Fact]
    public void A_full_server_says_so_and_the_game_ends()
    {
        _visit.Server.IsFull = true;
        _visit.Start().Enter("Wanda").Until(() => Question == ErrorCodeManager.GetErrorDesc(43), "the dialog");
        ConfirmMgr.Instance.CurrentConfirmView!.btnOk.OnClick();
        _visit.Until(() => App.QuitRequested, "the end");
    }

    [Fact]
    public void Players_queue_before_a_crowded_server()
    {
        // Three players stand ahead, and a short step keeps the test quick. The queue has to be
        // seen before the heroes appear.
        _visit.Server.Queue = 3;
        _visit.Server.QueueStep = TimeSpan.FromMilliseconds(50);
        _visit.Start().Enter("Wanda").Until(() => LoginView.Instance.getQueueRoot() is { ActiveSelf: true }, "the queue").UntilRoles();
    }

    /// <summary>The connection is cut where this message should have come.</summary>
    [Theory]
    [InlineData(typeof(LoginKeyIndexMsg_1_9))]
    [InlineData(typeof(LoginLoginMsg_1_1))]
    [InlineData(typeof(LoginCreateRoleMsg_1_3))]
    [InlineData(typeof(LoginSelectRoleMsg_1_2))]
    public void A_lost_link_leads_into_the_world_all_the_same(Type message)
    {
        _visit.Server.Faults.CutsBefore = sent => sent.GetType() == message;
        _visit.Start().Enter("Wanda").UntilRoles().StartWith("Odessa");
        // Depending on where the link was cut, the client either goes on into the world or signs
        // in a second time and shows the heroes again.
        _visit.Until(() => _visit.IsInWorld || _visit.Count("1_1") == 2 && RoleCreateView.Instance.IsOpened, "the heroes or the world");
        // Without a name the hero that already exists is chosen, not a new one made.
        if (!_visit.IsInWorld) _visit.UntilRoles().StartWith().Until(() => _visit.IsInWorld, "the way into the world");
        Assert.Equal(("Odessa", 1), (MeVo.instance.Name, _visit.Count("4_2")));
        // A creation whose answer was lost must not leave a second hero behind.
        Assert.Single(_visit.Server.World.Accounts["Wanda"]);
    }

    [Fact]
    public void A_hero_that_cannot_enter_can_be_chosen_again()
    {
        var hero = _visit.Server.World.Create("Wanda", "Odessa", 1, 1, 1);
        _visit.Start().Enter("Wanda").UntilRoles();
        // Taken away only after the client has listed the hero, so that it chooses one the server
        // no longer knows.
        _visit.Server.World.Accounts["Wanda"].Clear();
        _visit.StartWith().Until(() => _visit.Count("1_2") == 1 && !WaitingView.Instance.IsOpened, "the refusal");
        Assert.Equal((true, false), (RoleCreateView.Instance.IsOpened, LoginMode.Instance.loginSuc));
        // The same hero returns, and the list still on screen must be enough to enter with it.
        _visit.Server.World.Accounts["Wanda"].Add(hero);
        _visit.StartWith().Until(() => _visit.IsInWorld, "the way into the world");
    }

    [Fact]
    public void Another_player_can_take_over()
    {
        _visit.Start().Enter("Wanda").UntilRoles().StartWith("Odessa").Until(() => _visit.IsInWorld, "the way into the world");
        Assert.True(MapMode.IsChangingScene); // the first scene still loads
        AppNet.main.ShowSDKLoginView(true);
        _visit.Until(() => LoginView.Instance.IsOpened && LoginView.Instance.Info != null, "the login panel");
        // The server counts over both players, so the second 4_2 is Tamara's.
        _visit.Enter("Corin").UntilRoles().StartWith("Tamara").Until(() => _visit.Count("4_2") == 2, "the way into the world");
        Assert.Equal(("Tamara", "Corin"), (MeVo.instance.Name, MeVo.instance.accountName));
        Assert.Equal((2, 1), (_visit.Count("1_9"), _visit.Server.World.Accounts["Corin"].Count)); // nobody hears a message twice
    }
}
