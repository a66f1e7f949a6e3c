/*
 * Sets up a client and a practice server in one process and signs a level 10 hero in, without the
 * login screens. The constructor connects, creates the role on the server and fills MeVo; Enter
 * then applies the scene and waits until the map has been confirmed. After that Hear sends
 * messages to the client and Step or Game.StepUntil lets frames pass.
 */
using com.game;
using com.game.data;
using com.game.manager;
using com.game.vo;
using com.world.bases;
using Lanternvale.Engine;
using Lanternvale.PracticeServer;
using Lanternvale.Tests.Data;
using Lanternvale.Tests.Framework;

namespace Lanternvale.Tests.Scene.Entry;

/// <summary>A player who is signed in, about to see the world of a practice server.</summary>
internal sealed class Traveller : IDisposable
{
    public const uint Town = 10000, Meadow = 10001;

    public Traveller(uint map = Town)
    {
        Game = new(ContentBuilder.Content.Folder);
        RealTables.Load();
        AssetManager.Instance.StartQueue();
        // The shared instances outlive a game, so what the last one left is dropped before the new
        // connection can touch it.
        AppMap.EndAll();
        MeVo.ClearInstance();
        MapControl.Existing?.Clear(); // it listens to the last game
        MapMode.Instance.Clear();
        MapParser.Instance.Clear();
        Game.Connect();
        Game.StepUntil(() => Game.Main.connected && Game.Server.Sessions.Any(), "the connection");
        Role = Game.Server.World.Create("ada", "Ada", job: 1, sex: 1, server: 1);
        Role.Map = map;
        Role.SetLevel(10);
        SignIn();
    }

    public Game Game { get; }
    public Hero Role { get; }
    public int Confirmations => Game.Server.Requests.Count(static request => request == "4_3");

    /// <summary>What the sign-in leaves behind.</summary>
    public void SignIn()
    {
        Role.Enter(Server);
        var me = MeVo.instance;
        me.Id = Role.Id;
        me.Name = Role.Name;
        me.job = Role.Job;
        me.sex = Role.Sex;
        me.Level = Role.Level;
        me.mapId = Role.Map;
        // Both the full and the current health take the role's health, so the hero starts unhurt.
        me.Hp = Role.Health;
        me.CurHp = Role.Health;
        App.Step(); // the controls are made in the frame after the connection
    }

    public Traveller Arrive(int entry = 1)
    {
        // The entry number counts all confirmations of this game, not those since the last call: a
        // second map change needs 2. The match is exact, so a count that has already gone past
        // never satisfies it.
        Game.StepUntil(() => Confirmations == entry && !MapMode.IsChangingScene, $"entry {entry}", frames: 20000);
        return this;
    }

    public Traveller Enter()
    {
        MapMode.Instance.ApplySceneInfo();
        return Arrive();
    }

    public Session Server => Game.Server.Sessions.First();

    public void Hear(object message) => Server.Send(message);

    public void Step(float seconds)
    {
        // A part of a frame counts as a whole one: 2.5 frames run three, and zero or less runs
        // none.
        for (var frames = seconds * Clock.FramesPerSecond; frames > 0; frames--) App.Step();
    }

    public void Dispose()
    {
        AppMap.EndAll();
        Game.Dispose();
    }
}
