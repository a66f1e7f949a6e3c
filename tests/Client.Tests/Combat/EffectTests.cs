/*
 * Checks the life of effects, from an order to its holder and back, and the bullets and links that
 * travel on them. The constructor puts templates into the asset cache, so Start gets its holder
 * within the call instead of waiting for a load. Step then drives Effects.Update and App.Step
 * frame by frame, and the tests compare hits, callbacks and what is still playing. Dispose gives
 * up the Ring, which supplies the hero, the moths and the skill rows.
 */
using System.Numerics;
using com.game.manager;
using com.game.utils;
using com.world.bases;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Combat;

public sealed class EffectTests : IDisposable
{
    private const string Loops = "loops", Brief = "brief";

    private readonly Ring _ring = new();

    public EffectTests()
    {
        Provide(Loops, 1, WrapMode.Loop);
        Provide(Brief, 2.5f, WrapMode.Once);
    }

    private static EffectMgr Effects => EffectMgr.Instance;

    [Fact]
    public void An_effect_lasts_as_long_as_its_clip_and_its_holder_comes_back_as_new()
    {
        var played = 0;
        var first = Start(new() { URL = Brief, Zoom = 3, PlayedCallback = () => played++ })!;
        first.ScaleParticles(3);
        // The clip lasts 2.5 seconds: at 2.4 the effect still plays, and at 2.6 it has ended and
        // called back once.
        Step(2.4f);
        Assert.Equal((0, true), (played, Effects.IsEffectPlaying(Brief)));
        Step(0.2f);
        Assert.Equal((1, false, false), (played, Effects.IsEffectPlaying(Brief), Effects.IsEffectStopped(Brief)));

        // Spoils the returned holder on purpose. The next order must get the same object with
        // loop, zoom and particle size set back; a loop left on would keep it playing past 2.6
        // seconds.
        first.SetLoop(true);
        Assert.Same(first, Start(new() { URL = Brief }));
        Assert.Equal((Vector3.One, 0.2f), (first.Transform.LocalScale, first.Object.GetBelow<ParticleEmitter>()!.StartSize));
        Step(2.6f);
        Assert.False(Effects.IsEffectPlaying(Brief));
    }

    [Theory]
    [InlineData("0")]
    [InlineData("missing")]
    [InlineData(Loops)]
    public void Who_waits_for_an_effect_that_cannot_be_shown_is_told_in_time(string url)
    {
        // Uses up the places for this effect, so that in the Loops case one more order is refused
        // though its template is there.
        for (var i = 0; i < 21; i++) Assert.NotNull(Start(new() { URL = Loops }));
        List<string> told = [];
        var order = new Effect { URL = url, LastTime = 1, CreatedCallback = made => told.Add($"created {made != null}"), PlayedCallback = () => told.Add("played") };
        // Stands for a load that came back empty. The caller hears of the failure at once, but of
        // the end only after the second asked for in LastTime, so a sequence waiting on it keeps
        // its pace.
        if (url == "missing") Effects.EffectLoaded(effectObj: null, order, isCache: false);
        else Effects.CreateEffect(order, true);
        Step(0.9f);
        Assert.Equal(["created False"], told);
        Step(0.2f);
        Assert.Equal(["created False", "played"], told);
    }

    [Fact]
    public void One_order_starts_a_frame_and_hits_give_way_to_a_long_queue()
    {
        var made = 0;
        // With exec false the orders only queue. A refused order may call back with null, so only
        // real holders are counted: three of the five, one in each Update.
        for (var i = 0; i < 5; i++) Effects.CreateSkillEffect(new() { URL = Loops, CreatedCallback = holder => made += holder != null ? 1 : 0 }, checkCache: true, exec: false);
        Assert.Equal([1, 2, 3, 3], Enumerable.Range(0, 4).Select(_ =>
        {
            Effects.Update();
            return made;
        }));
    }

    /// <summary>One moth stands two units ahead of the hero and one four; bullets fly at six units a second.</summary>
    [Theory]
    [InlineData(BulletType.Normal, 0, 1, 0)]
    [InlineData(BulletType.Trace, 0, 1, 0)]
    [InlineData(BulletType.Penetration_OneDamage, 0, 1, 1)]
    [InlineData(BulletType.Return, 0, 2, 2)]
    [InlineData(BulletType.Auto, 1.1f, 4, 0)]
    [InlineData(BulletType.Ejection, 1.1f, 0, 2)]
    [InlineData(BulletType.Rotation, 0, 0, 0)]
    public void Bullets_strike_and_end(BulletType type, float lasts, int nearHits, int farHits)
    {
        var (near, far) = (_ring.Monster(x: 10, z: 12), _ring.Monster(x: 10, z: 14));
        // Ring.Action and Ring.Skill are shared by the hero's attacks and have to be filled in
        // before the bullet starts.
        Ring.Action.IsBullet = true;
        Ring.Action.BulletWidth = 2;
        Ring.Action.BulletHeight = 1;
        Ring.Skill.mon_spacing = 3000;
        var bullet = Start(new()
        {
            URL = Loops, IsBullet = true, BulletType = type, BasePosition = _ring.Hero.GoBase.Transform.Position, LastTime = lasts, MaxTravelDistance = 6,
            Speed = type switch { BulletType.Auto => 0, BulletType.Rotation => -90, _ => 6 }, RotateAngle = -180, CheckInterval = 0.32f,
            Check_delay = type == BulletType.Ejection ? 0.65f : 0, EulerAngles = new(0, type == BulletType.Trace ? 90 : 0, 0),
            SkillController = _ring.Hero.Controller!.SkillController, damage = new() { skillVo = Ring.Skill, actionVo = Ring.Action },
        })!;
        // Long enough for all types to end. Return flies 6 units out and back in 2 seconds and
        // strikes each moth twice; Auto checks at 0, 0.32, 0.64 and 0.96 within its 1.1 seconds,
        // hence 4; Ejection waits 0.65 and has time for 2; Rotation needs 2 seconds for 180
        // degrees.
        Step(2.3f);
        Assert.Equal((nearHits, farHits, null), (Hits(near), Hits(far), bullet.Effect));

        // A blow costs 100 of the 1000 health, so the loss divided by 100 is the number of hits.
        static int Hits(MonsterDisplay moth) => (int)(1000 - moth.Monster!.CurHp) / 100;
    }

    [Fact]
    public void A_link_that_ends_while_its_beam_is_on_its_way_frees_one_place()
    {
        Provide(UrlUtils.GetSkillEffectUrl("7"), 1, WrapMode.Loop);
        MonsterDisplay[] moths = [_ring.Monster(), _ring.Monster(), _ring.Monster()];
        var link = Start(new()
        {
            URL = Loops, Id = 7, IsBullet = true, BulletType = BulletType.Link, BasePosition = _ring.Hero.GoBase.Transform.Position, MaxTravelDistance = 5,
            Check_delay = 9, SkillController = _ring.Hero.Controller!.SkillController, damage = new() { skillVo = new() { target_num = 1 } },
        })!.Get<LinkSkill>()!;
        // App.Step runs here without Effects.Update, so the beam to the first moth is still
        // awaited when that moth dies.
        App.Step();
        moths[0].Monster!.CurHp = 0;
        App.Step();
        Step(0.3f);
        // With target_num 1 the second moth can be linked only if the dead one gave up its place;
        // the third must stay free.
        Assert.Same(moths[1], Assert.Single(link.linkActionDisplays).actionDisplay);
        Assert.Null(Effects.GetSkillEffectGameObject("7", 1));
    }

    public void Dispose() => _ring.Dispose();

    /// <summary>
    /// Returns null if no holder was made. It sets CreatedCallback itself, so a callback already in
    /// the order is lost.
    /// </summary>
    private static EffectControler? Start(Effect order)
    {
        SceneObject? holder = null;
        order.CreatedCallback = made => holder = made;
        Effects.CreateEffect(order, true);
        return holder?.Get<EffectControler>();
    }

    private static void Step(float seconds)
    {
        // The small deduction absorbs float error: a product of 6.0000002 would otherwise run a
        // seventh frame.
        for (var frame = 0; frame < seconds * Clock.FramesPerSecond - 0.01f; frame++)
        {
            Effects.Update();
            App.Step();
        }
    }

    private static void Provide(string url, float length, WrapMode wrap)
    {
        var template = SceneObject.CreateTemplate(url);
        template.Add<ParticleEmitter>();
        var clips = template.Add<ClipAnimation>();
        // The clip's length is what an effect without LastTime lasts, and Automatic starts it
        // without a call.
        clips.Clips = [new("play", length, wrap, [])];
        clips.Automatic = "play";
        AssetManager.Instance.AddCache(new AssetBundleLoader("", url) { realAsset = template });
    }
}
