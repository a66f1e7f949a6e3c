/*
 * Compares the hero's attributes with a remembered snapshot and lets each gain float up as a line
 * of text. UpdateMeAttribute finds the gains, ShowAttributeTips queues them and opens the view,
 * and Update starts the queued lines, moves the visible ones and closes the view once nothing is
 * left. The power number runs beside the lines through ShowZhanLi and RollZhanLi; it shares
 * FadeOut with them and also holds the view open.
 */
using System.Numerics;
using static com.game.consts.PropertyConst;

namespace com.game.module.Tips;

/// <summary>What the hero has gained floats up from the middle of the screen, a line at a time. It closes when all has been shown.</summary>
public sealed partial class AttributeTipsView : BaseView<AttributeTipsView>
{
    /// <summary>
    /// Pause and Patience are measured in Clock.Time, Rise and Fade in calls of Update: a line
    /// climbs about 100 units in ten calls and is gone.
    /// </summary>
    private const float Pause = 0.5f, Patience = 6, Rise = 10, Fade = 0.1f;
    private static readonly Vector2 defPoint = new(0, -100);

    /// <summary>In the order in which their gains are shown.</summary>
    private static readonly (PropertyConst Type, string Name)[] Watched =
    [
        (hp, "AttributeTipsView_100"), (att_min, "Role.Attr32"), (att_max, "Role.Attr33"), (luck, "Role.Attr7"), (def_p, "Role.Attr8"),
        (def_m, "Role.Attr9"), (def_re, "Role.Attr10"), (hit, "AttributeTipsView_400"), (dodge, "AttributeTipsView_500"),
        (crit, "AttributeTipsView_600"), (flex, "AttributeTipsView_700"), (fatal, "PlayerConst_4000"), (defFatal, "PlayerConst_4100"),
        (hurt_re_p, "Role.Attr15"), (hurt_re_m, "Role.Attr16"), (hurt_p, "Role.Attr18"), (hurt_m, "Role.Attr19"),
        (ratio_fire_wall, "Role.Attr24"), (ratio_thunder, "Role.Attr25"), (ratio_ice_frost, "Role.Attr26"),
        (hurt_fire_wall, "Role.Attr27"), (hurt_thunder, "Role.Attr28"), (hurt_ice_frost, "Role.Attr29"),
        (def_fire_wall, "Role.Attr49"), (def_thunder, "Role.Attr50"), (def_ice_frost, "Role.Attr51"),
    ];

    [Child] private Label attLabel;

    private readonly Queue<AttributMsg> msgQueue = [];
    private readonly List<Label> msgObjs = [];
    /// <summary>
    /// Entry i belongs to Watched[i].
    /// </summary>
    private readonly long[] snapshot = new long[Watched.Length];
    private bool isStart = true;
    private ulong curMeZhanLi;
    private double nextTime, lastGain;

    public override string url => "UI/Tips/AttributeTips/AttributeTipsView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override ViewTraits traits => ViewTraits.NeverInTheWay;
    public override bool waiting => false;

    /// <summary>Gains count from now on.</summary>
    public void Start()
    {
        isStart = true;
        Remember();
    }

    [At(LoadingShown.StopAttributeTips)]
    public void Stop() => isStart = false;

    public void UpdateMeAttribute()
    {
        // While stopped, the snapshot stays as it was; Start then takes a new one, so what changed
        // in between is not announced.
        if (!isStart) return;
        ShowZhanLi(curMeZhanLi, MeVo.instance.FightPoint, "");
        // With AttType.phy a gain in hurt_m is left out, otherwise one in hurt_p.
        var foreign = MeVo.instance.AttType == AttType.phy ? hurt_m : hurt_p;
        foreach (var (i, (type, _)) in Watched.Index())
            if (type != foreign) ShowAttributeTips((int)type, ValueOf(type) - snapshot[i]);
        // Losses are taken over too: a value that goes from 100 to 80 and back to 100 shows +20 on
        // its return.
        Remember();
    }

    public void ShowAttributeTips(int type, long value) => ShowAttributeTips(type, value, defPoint);

    /// <param name="point">Not heeded: all lines start at one place, so that they keep their distance.</param>
    public void ShowAttributeTips(int type, long value, Vector2 point)
    {
        // For a type that is not watched, Find gives the default tuple, whose null name ends the
        // method here.
        if (value < 1 || Array.Find(Watched, watched => (int)watched.Type == type).Name is not { } name) return;
        // Update measures the age of waiting lines against this time and not against the present,
        // so a backlog with no newer gains is not cut short.
        lastGain = Clock.Time;
        // A line that still waits absorbs the new gain and keeps its place: +5 and then +7 become
        // one +12.
        if (msgQueue.FirstOrDefault(line => line.Name == name) is { } waiting) waiting.Add(value);
        else msgQueue.Enqueue(new(name, value));
        if (!IsOpened) OpenView();
    }

    protected override void Init() => msgObjs.Add(attLabel);

    public override void Update()
    {
        while (msgQueue.TryPeek(out var oldest) && lastGain - oldest.Since > Patience) msgQueue.Dequeue();
        if (msgQueue.Count > 0 && Clock.Time >= nextTime) StartLine(msgQueue.Dequeue().Text);
        // The single | runs both sides; with || the power number would stand still while lines
        // float.
        var isBusy = FloatLines() | RollZhanLi();
        if (!isBusy && msgQueue.Count == 0) CloseView();
    }

    public override void Destroy()
    {
        msgObjs.Clear();
        msgQueue.Clear();
    }

    private void Remember()
    {
        curMeZhanLi = MeVo.instance.FightPoint;
        foreach (var (i, (type, _)) in Watched.Index()) snapshot[i] = ValueOf(type);
    }

    private static long ValueOf(PropertyConst type) => (long)(type switch
    {
        hp => MeVo.instance.Hp,
        att_min => MeVo.instance.AttMin,
        att_max => MeVo.instance.AttMax,
        _ => MeVo.instance.GetAttrValueById(type),
    });

    private void StartLine(string text)
    {
        nextTime = Clock.Time + Pause;
        // A hidden label is used again; a copy is made only when all are still floating.
        if (msgObjs.Find(static label => !label.Object.ActiveSelf) is not { } line)
            msgObjs.Add(line = SceneObject.Copy(attLabel.Object, gameObject).Get<Label>()!);
        line.Text = text;
        line.Alpha = 1;
        line.Transform.LocalPosition = new(-60, 0, 0);
        line.Object.SetActive(true);
    }

    private bool FloatLines()
    {
        var isAny = false;
        foreach (var line in msgObjs)
        {
            if (!line.Object.ActiveSelf) continue;
            isAny = true;
            line.Transform.Y += Rise;
            FadeOut(line);
        }
        return isAny;
    }

    private static void FadeOut(Label label)
    {
        label.Alpha -= Fade;
        // Ten steps of 0.1 down from 1 may leave a tiny float remainder, so less than half a step
        // counts as gone.
        if (label.Alpha < Fade / 2) label.Object.SetActive(false);
    }

    /// <summary>What one attribute has gained since its last line. Nobody wants to read of it when much later gains wait behind it.</summary>
    private sealed class AttributMsg(string name, long gain)
    {
        public double Since { get; private set; } = Clock.Time;
        public string Name => name;
        public string Text => $"{Word(name)}+{gain}";

        public void Add(long more)
        {
            gain = gain + more;
            Since = Clock.Time;
        }
    }
}
