using System.Diagnostics;
using com.game.account;
using com.game.manager;
using com.game.module.Tasks;
using com.game.module.main;
using com.game;
using com.world.bases;
using Lanternvale.ContentBuilder;
using Lanternvale.Engine;
using Lanternvale.Engine.Window;
using Lanternvale.Roads;

namespace Lanternvale.Bench;

/// <summary>From a veteran's click on enter to the main screen with its first data, in a window and at the game's own pace.</summary>
internal sealed class EntryBench(GameWindow window) : Road
{
    private readonly Stopwatch _sinceClick = new();
    private int _frames;

    private static bool IsIn => !MapMode.IsChangingScene && AppMap.Instance.me?.Controller != null && StartLoadingView.Existing is not { IsOpened: true }
        && MainView.Existing is { IsOpened: true } && TaskModel.Instance.CurrentMainTaskVo != null;

    public static void Run()
    {
        using var window = new GameWindow(1280, 720);
        using var theatre = new Theatre(Content.Folder, new(window.Graphics, window.SaveShot));
        var outcome = theatre.Play(new("entry", () => new EntryBench(window), static road => ((EntryBench)road).Play()));
        if (!outcome.Passed) throw new InvalidOperationException(outcome.ToString());
    }

    private void Play()
    {
        Trip.Frame = Frame;
        AsVeteran();
        if (_sinceClick.IsRunning) Fail("the main screen has not come");
        Figure.Print("start.world", _sinceClick.Elapsed.TotalSeconds, "s");
    }

    private void Frame()
    {
        if (_frames == 0 && Main.hasSelectRole)
        {
            Background.Immediate = false;
            _sinceClick.Start();
        }
        App.Step();
        if (!_sinceClick.IsRunning)
        {
            if (RoleCreateView.Existing is { IsOpened: true }) window.ShowFrame();
            if (_frames > 0) Thread.Sleep(1000 / Clock.FramesPerSecond); // what still loads has the time that it has in play
            return;
        }

        // Like the window's own loop, it leaves pictures out while it is behind.
        var due = TimeSpan.FromSeconds((double)++_frames / Clock.FramesPerSecond);
        if (_sinceClick.Elapsed < due || _frames % 5 == 0 || IsIn) window.ShowFrame();
        if (IsIn) _sinceClick.Stop();
        else if (due - _sinceClick.Elapsed is { Ticks: > 0 } left) Thread.Sleep(left);
    }
}
