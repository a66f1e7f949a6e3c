using com.game;
using com.game.account;
using com.game.consts;
using com.game.manager;
using com.game.module.Confirm;
using com.game.vo;
using com.net;
using com.world.bases;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.PracticeServer;
using Lanternvale.Tests.Resources;

namespace Lanternvale.Tests.Account;

/// <summary>A player who starts the game, types a name and enters one of the practice server's worlds.</summary>
internal sealed class Visit : IDisposable
{
    private readonly Launch _launch = new(knowsPlayer: false);

    public Visit()
    {
        _launch.Server.GamePort = Server.Port;
        _launch.Server.World = Server.World;
        Server.World.FollowFrames();
        UseServices(_launch.Server.Address);
    }

    public GameServer Server { get; } = new();

    public bool IsInWorld => LoginMode.Instance.loginSuc && Server.Requests.Contains("4_2");

    public int Count(string request) => Server.Requests.Count(sent => sent == request);

    /// <summary>The steps of the start that the statistics have heard of.</summary>
    public IEnumerable<int> StepsTold =>
        _launch.Server.Requests.Select(static request => request.Split("/load_step?cmd=set&step=")).Where(static parts => parts.Length > 1).Select(static parts => int.Parse(parts[1][..4]));

    /// <summary>Starts the program anew and waits for the login panel with its list of worlds.</summary>
    public Visit Start()
    {
        Forget();
        _launch.Start();
        return Until(() => LoginView.Instance.IsOpened && LoginView.Instance.Info != null, "the login panel");
    }

    public Visit Until(Func<bool> met, string what)
    {
        _launch.Until(met, what + $" ({string.Join(' ', Server.Requests)})", frames: 6000);
        return this;
    }

    public Visit Enter(string name)
    {
        AppNet.main.SignIn = new Unhurried(AppNet.main.SignIn);
        LoginView.Instance.FindInChild<TextInput>("denglu/inp_account")!.Text = name;
        LoginView.Instance.FindInChild<Button>("denglu/btn_daanniu2")!.OnClick();
        return this;
    }

    /// <summary>Waits for the heroes, or for the place where the first one is made, beyond the comic.</summary>
    public Visit UntilRoles()
    {
        Until(() => RoleCreateView.Instance.IsOpened || CartoonView.Instance.gameObject != null, "the heroes or the comic");
        for (var page = 0; page < 2 && CartoonView.Instance.gameObject != null; page++) CartoonView.Instance.OnClick();
        return Until(() => RoleCreateView.Instance.gameObject?.Get<Panel>()!.Alpha > 0.9f, "the heroes");
    }

    public Visit StartWith(string? newName = null)
    {
        if (newName != null) RoleCreateView.Instance.FindInChild<TextInput>("create/right/inp_name")!.Text = newName;
        RoleCreateView.Instance.FindInChild<Button>("anchor/btn_enter")!.OnClick();
        return this;
    }

    public void Dispose()
    {
        _launch.Dispose();
        Server.Dispose();
        Forget();
        UseServices("http://127.0.0.1");
        Headless.Start(); // others begin in an empty world
    }

    private static void UseServices(string address)
    {
        foreach (var service in Enum.GetValues<Service>()) ServiceAddresses.Set(service, EditionGroup.Mainland, address);
    }

    /// <summary>What a program keeps only while it runs.</summary>
    private static void Forget()
    {
        Questions.Current?.Refuse();
        LoginControl.Existing?.Clear();
        LoginMode.Existing?.Clear();
        SelectServerMode.Existing?.Clear();
        LoginView.Existing?.Clear();
        SelectServerView.Existing?.Clear();
        RoleCreateView.Existing?.Clear();
        CartoonView.Existing?.Clear();
        MeVo.ClearInstance();
        Main.isReConnect = false;
        MapMode.IsChangingScene = false;
    }
}
