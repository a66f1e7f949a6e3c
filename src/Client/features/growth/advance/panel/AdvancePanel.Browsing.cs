namespace com.game.module.Advance;

// The player may look at every stage reached, and at the next one with what it would give.
public abstract partial class AdvancePanel<T>
{
    [Child("left/roleBg")] protected ModelStage figure;
    [Child("left/name/jieshu")] protected Label stageName;
    [Child("left/btn_leftthing")] private Button btn_left;
    [Child("left/btn_rightthing")] private Button btn_right;
    [Child("left/btn_equip")] private Button btn_look;
    [Child("left/btn_equip/label")] private Label lookCaption;
    [Child("advanced/new/attr/Grid")] private SceneObject attributeGrid;
    [Child("advanced/new/zhanlisprite/zhanli")] private Label power;

    private AttributeRows attributes = null!;

    /// <summary>The stage on show, counted from 1.</summary>
    protected int Viewed { get; private set; } = 1;

    protected bool IsAhead => Viewed > Shown.Stage;

    /// <summary>The second stage may be looked at before the track has begun.</summary>
    protected virtual bool PreviewsUnbegun => false;

    /// <summary>The key of the caption of the button that puts the look on show on or off; none hides it.</summary>
    protected abstract string? LookCaption { get; }

    /// <summary>Puts the look of the stage on show on <see cref="figure"/>, unless it stands there.</summary>
    protected abstract void ShowFigure();

    protected abstract void OnLookClick();

    protected virtual void ShowName(TrackStage stage) => stageName.Text = stage.Name.InQuality(stage.Color);

    protected virtual string[] Values(TrackStage stage)
    {
        var total = Track.AllAttr();
        return [.. stage.Attributes(Shown.Star).Select(pair => VoUtils.GetAttrValue(pair[0], 0, (uint)total.GetValueOrDefault((PropertyConst)pair[0])))];
    }

    protected virtual string[] NextValues(TrackStage next, TrackStage stage) =>
        [.. TrackSum.ByPlace(next, stage, Shown, Track.Worn, isAhead: true).Select(TrackSum.Written)];

    /// <summary>The key with which the gains of the wish value are written.</summary>
    protected virtual string GainWords => "WingView_900";

    protected virtual uint[] Gains(TrackStage stage) => TrackSum.Gains(stage, Track.StageAt(stage.Level - 1), Shown.Star, Shown.Wish);

    protected virtual void Browse(int level)
    {
        var farthest = HasBegun || PreviewsUnbegun ? Math.Min(Shown.Stage + 1, Track.LastStage) : 1;
        Viewed = Math.Clamp(level, 1, farthest);
        btn_left.SetActive(Viewed > 1);
        btn_right.SetActive(Viewed < farthest);
        if (Track.StageAt(Viewed) is not { } stage) return;
        ShowName(stage);
        ShowFigure();
        ShowLookButton();
        ShowAttributes();
    }

    protected void ShowLookButton()
    {
        var caption = HasBegun ? LookCaption : null;
        btn_look.SetActive(caption != null);
        if (caption != null) lookCaption.Text = Word(caption);
    }

    private void ShowAttributes()
    {
        if (Present is not { } stage) return;
        attributes.Show(stage.Attributes(Shown.Star), Values(stage));
        attributes.ShowNext(IsAhead && Track.StageAt(Viewed) is { } next ? NextValues(next, stage) : []);
        attributes.ShowGains(stage.Attributes(Shown.Star), IsAhead ? [] : Gains(stage), GainWords);
    }

    private void WireBrowsing()
    {
        btn_left.onClick = _ => Browse(Viewed - 1);
        btn_right.onClick = _ => Browse(Viewed + 1);
        btn_look.onClick = _ => OnLookClick();
    }
}
