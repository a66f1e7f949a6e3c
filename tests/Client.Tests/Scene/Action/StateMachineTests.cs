/*
 * Checks which clip an actor plays after a series of requests, with town, wings, mounts and hiding
 * taken into account. The constructor loads the action tables, puts an ActionMgr on a body from
 * Field and starts it as model 100001r. The large theory runs each story word by word against that
 * ActionMgr and compares one line of text at the end: clip and state, then what wing and mount
 * play. The smaller tests look at replaced clips, requests made before the start and skills that
 * repeat.
 */
using com.world.bases;
using Lanternvale.ContentBuilder.Actions;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Scene;

/// <summary>Each case is a story in short words: what is asked for, what the body wears, how long it lasts, and what plays in the end.</summary>
public class StateMachineTests
{
    private readonly ActionMgr actions;

    public StateMachineTests()
    {
        Headless.Start();
        // The tables must be loaded before InitAnimation, which looks the model up and returns
        // false for one it does not find.
        ActionMgr.initActData(ActionDataFile.Pack(ActionDataTests.Tables()));
        actions = Field.Body().Add<ActionMgr>();
        actions.InitAnimation("100001r");
        App.Step();
    }

    /// <summary>
    /// Waits are chosen around the clip length of 0.5 s: after 0.4 s a blow is still playing and
    /// can lead into the next, after 0.6 s it is over. In the last case 15 has no clip, so "idel 0"
    /// goes on playing, yet the check compares the requested 15 with 2 and lets "roll" start.
    /// </summary>
    [Theory]
    [InlineData("ask 1", "run 1")]
    [InlineData("ask 1, ask 0", "idel 0")]
    [InlineData("ask 3", "attack1 3")]
    [InlineData("ask 3, ask 1", "attack1 3")]             // a blow does not give way to a walk
    [InlineData("ask 3, wait 0.6", "idel 0")]              // it is over
    [InlineData("ask 3, ask 4", "attack2 4")]
    [InlineData("ask 3, wait 0.4, ask 4, wait 0.4, ask 5, wait 0.4, ask 6, wait 0.4, ask 3", "attack1 3")]
    [InlineData("ask 7, ask 4", "skill1 7")]
    [InlineData("ask 7, ask 8", "skill2 8")]
    [InlineData("now roll, wait 0.6, ask 1", "run 1")]
    [InlineData("ask 11, wait 2", "die 11")]               // the dead stay down
    [InlineData("ask 11, ask 10, ask 0", "idel 0")]        // until they are revived
    [InlineData("ask 19, wait 2", "float 19")]
    [InlineData("ask 1, now dance", "run 1")]              // nobody knows that
    [InlineData("ask 15", "idel 0")]                       // no clip shows it
    [InlineData("town, ask 1", "run_city 1")]
    [InlineData("town, ask 1, ask 0", "idel_city 0")]
    [InlineData("town, ask 3, wait 0.6", "idel_city 0")]
    [InlineData("mount 1, ask 1", "ride_run 1, mount run")]
    [InlineData("mount 4, ask 1, ask 0", "ride_marry 0, mount idel")]
    [InlineData("mount 2, now arder1", "ride_idel1 0, mount idel")]
    [InlineData("now arder1", "arder1 30")]
    [InlineData("wing, now arder1", "idel 0, wing idel_01")]
    [InlineData("wing, ask 1", "run 1, wing run_01")]
    [InlineData("wing, ask 11", "die 11, wing ")]
    [InlineData("hide, ask 3, show", "idel 0")]            // the hidden only stand and walk
    [InlineData("hide, ask 1, show", "run 1")]
    [InlineData("check Greater,2,roll", "idel 0")]
    [InlineData("ask 15, check Greater,2,roll", "roll 2")]
    public void What_plays_follows_from_what_is_asked(string story, string end)
    {
        ClipAnimation? wing = null, mount = null;
        // Steps are parted by a comma and a space, so the bare commas in "Greater,2,roll" stay
        // together as one word.
        foreach (var step in story.Split(", "))
        {
            var words = step.Split(' ');
            switch (words[0])
            {
                case "ask": actions.SetState(int.Parse(words[1])); break;
                case "now": actions.SetImmediately(words[1]); break;
                case "check": actions.CheckStateString(words[1]); break;
                case "wait": Field.Step(float.Parse(words[1])); break;
                case "town": actions.CheckIsShowCityState(100, 1, true, 0); break;
                case "hide" or "show": actions.Object.SetActive(words[0] == "show"); break;
                case "wing": actions.WingAnimation = wing = Follower("idel_01", "run_01"); break;
                case "mount":
                    actions.MountAnimation = mount = Follower("idel", "run");
                    actions.MountType = int.Parse(words[1]);
                    break;
            }
        }
        var seen = $"{actions.CurClipName} {actions.State}";
        // A wing without a clip for the state plays nothing, so the dead hero's line ends in "wing
        // " with no name behind it.
        if (wing != null) seen += $", wing {wing.Playing?.Name}";
        if (mount != null) seen += $", mount {mount.Playing?.Name}";
        Assert.Equal(end, seen);
        // The name kept by ActionMgr and the clip really playing must agree; they may differ only
        // for bodies with replaced clips, which have their own test.
        Assert.Equal(actions.CurClipName, actions.animation!.Playing?.Name);
    }

    [Theory]
    [InlineData(1, false, "attack2_r")]
    [InlineData(2, false, "attack2_r2")]
    [InlineData(0, true, "attack2_2")]
    public void Some_bodies_have_clips_of_their_own(int set, bool secondWay, string played)
    {
        // The added clip lasts 3 s against the usual 0.5 s, which shows that the length is taken
        // from the clip played, while CurClipName keeps the plain "attack2".
        actions.animation!.Clips.Add(new(played, 3, WrapMode.Once, []));
        actions.isRAction = set;
        actions.NeedActionReplace = secondWay;
        actions.SetImmediately("attack2");
        Assert.Equal((played, "attack2", 3f), (actions.animation.Playing!.Name, actions.CurClipName, actions.CurrAnimationLength()));
    }

    [Fact]
    public void What_is_asked_before_the_start_is_done_then()
    {
        var fresh = Field.Body().Add<ActionMgr>();
        // Accepted although no model is set yet: the request is kept and carried out once
        // InitAnimation has run and a frame has passed.
        Assert.True(fresh.SetState(ActionState.RUN));
        Assert.True(fresh.InitAnimation("100001r"));
        App.Step();
        Assert.Equal("run", fresh.CurClipName);
        // Asking for what is already running changes nothing and returns false.
        Assert.False(fresh.SetState(ActionState.RUN));
        Assert.False(fresh.InitAnimation("nobody"));
    }

    [Fact]
    public void A_skill_in_rounds_begins_anew_until_it_is_done()
    {
        var events = actions.Get<ActionEventController>()!;
        actions.SetState(ActionState.SKILL1);
        // The argument is the number of rounds, and each call marks the end of one. The first two
        // begin the skill anew, the third lets the body stand again.
        events.LoopStop(3);
        events.LoopStop(3);
        Assert.Equal("skill1", actions.CurClipName);
        events.LoopStop(3);
        Assert.Equal("idel", actions.CurClipName);
    }

    /// <summary>
    /// The clips repeat, so a wing or mount never stops by itself and Playing tells only what
    /// ActionMgr last asked of it.
    /// </summary>
    private static ClipAnimation Follower(params string[] clips)
    {
        var animation = new SceneObject("follower").Add<ClipAnimation>();
        animation.Clips = [.. clips.Select(static clip => new Clip(clip, 1, WrapMode.Loop, []))];
        return animation;
    }
}
