/*
 * Drives timers, routines and background jobs by stepping frames by hand, so that delays pass
 * without real waiting. Callbacks add to the shared _notes list, and the assertions read its
 * content and order. Each test runs on its own instance and therefore starts with an empty list.
 */
using System.Collections;
using Lanternvale.Engine;

namespace Lanternvale.Tests;

public class TimeTests
{
    private readonly List<string> _notes = [];

    public TimeTests() => Headless.Start();

    private void Ring() => _notes.Add("ring");

    /// <summary>
    /// Its method shares the name Ring but has another target, which tells cancelling by callback
    /// from cancelling by name.
    /// </summary>
    private sealed class Bell(List<string> notes) { public void Ring() => notes.Add("bell"); }

    [Fact]
    public void Timers_repeat_and_stop_by_handle_callback_and_name()
    {
        // One second has room for about ten rings at this interval, so a count of 3 shows that the
        // limit ended them.
        Timers.Repeat(0, 0.1f, 3, Ring);
        Frames.PassSeconds(1);
        Assert.Equal(3, _notes.Count);

        Timers.After(1, Ring);
        Timers.After(1, new Bell(_notes).Ring);
        // Cancelling by callback removes only this instance's timer. The Bell's is still pending
        // under the name "Ring".
        Timers.Cancel(Ring);
        Assert.Equal((false, true), (Timers.IsPending(Ring), Timers.IsPending("Ring")));
        Timers.Cancel("Ring"); // whoever's it is
        Frames.PassSeconds(2);
        Assert.Equal(3, _notes.Count);
    }

    [Fact]
    public void A_new_schedule_replaces_the_one_of_its_name_or_handle()
    {
        Engine.Timer? held = null;
        // The handle goes in by reference, so that Replace can cancel the timer it holds and store
        // the new one in its place.
        Timers.Replace(ref held, 0.1f, () => _notes.Add("old"));
        Timers.Replace(ref held, 0.2f, () => _notes.Add("new"));
        Timers.Named("hint", 0.1f, () => _notes.Add("old"));
        Timers.Named("hint", 0.3f, () => _notes.Add("hint"));
        Frames.PassSeconds(1);
        Assert.Equal(["new", "hint"], _notes);
    }

    private IEnumerator Work(object? value)
    {
        _notes.Add($"begun {value}");
        yield return null;
        yield return Wait.Seconds(0.1f);
        // The nested routine has to run to its end before "over" is noted.
        yield return Nested();
        _notes.Add("over");
    }

    private IEnumerator Nested()
    {
        yield return null;
        _notes.Add("nested");
    }

    [Fact]
    public void A_task_waits_for_its_start_pauses_and_tells_its_end_once()
    {
        var task = new RoutineTask(Work(1));
        task.Finished += manual => _notes.Add($"finished {manual}");
        Frames.Pass(3);
        Assert.Empty(_notes);

        task.Start();
        task.Pause();
        Frames.Pass(20);
        Assert.Equal((true, true), (task.Running, task.Paused));
        task.Unpause();
        Frames.Pass(20);
        Assert.Equal(["begun 1", "nested", "over", "finished False"], _notes);

        _notes.Clear();
        var stopped = new RoutineTask(Work(2));
        stopped.Finished += manual => _notes.Add($"finished {manual}");
        stopped.Start();
        // No frame passes between Start and Stop, so "begun 2" shows that Start runs the body up
        // to its first yield. The second Stop must not raise Finished again.
        stopped.Stop();
        stopped.Stop();
        Frames.Pass(20);
        Assert.Equal(["begun 2", "finished True"], _notes);
        Assert.False(stopped.Running);
    }

    private sealed class Host : Component
    {
        public int Steps;
        private IEnumerator Count(int by) { while (true) { Steps += by; yield return null; } }
    }

    [Fact]
    public void Routines_start_and_stop_by_name_and_end_with_their_host()
    {
        var host = new SceneObject("host").Add<Host>();
        // Count adds 10 at Start and 10 in the one frame, which makes 20. The later start adds 1
        // even on a disabled host, and destroying the object ends it at 21.
        Routines.Start(host, "Count", 10);
        Frames.Pass();
        host.Enabled = false; // does not matter
        Routines.Stop(host, "Count");
        Frames.Pass(3);
        Assert.Equal(20, host.Steps);

        Routines.Start(host, "Count", 1);
        host.Object.Destroy();
        Frames.Pass(3);
        Assert.Equal(21, host.Steps);
    }

    [Fact]
    public void A_worker_reports_on_the_main_thread()
    {
        Background.Immediate = false;
        var main = Environment.CurrentManagedThreadId;
        var threads = new List<int>();
        Background.Run(() => $"{Environment.CurrentManagedThreadId}", job => threads.AddRange([int.Parse(job.Result!), Environment.CurrentManagedThreadId]));
        // An exception in the worker is not thrown here but reaches the callback as the message in
        // job.Error.
        Background.Run<string>(() => throw new InvalidOperationException("broken"), job => _notes.Add(job.Error!));
        // Completions are delivered while frames pass, so the main thread has to keep stepping
        // until both have arrived.
        Frames.Until(() => threads.Count > 0 && _notes.Count > 0);
        Assert.NotEqual(main, threads[0]);
        Assert.Equal((main, "broken"), (threads[1], _notes[0]));

        void Heard(string text, string stack, LogKind kind) => threads.Add(Environment.CurrentManagedThreadId);
        Log.Written += Heard;
        Background.Run(() => { Log.Info("from below"); return ""; });
        Frames.Until(() => threads.Count > 2);
        Log.Written -= Heard;
        Assert.Equal(main, threads[2]);
    }
}
