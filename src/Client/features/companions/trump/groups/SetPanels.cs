namespace com.game.module.Trump;

/// <summary>A card about a formation set.</summary>
public abstract partial class SetPanel<T> : WindowView<T> where T : SetPanel<T>, new()
{
    [Child("attr/value")] protected Label attr;

    protected PTrumpSet set { get; private set; } = new() { assistList = [] };

    public void OpenView(PTrumpSet set)
    {
        this.set = set;
        OpenView();
    }
}

/// <summary>What assists are for.</summary>
public sealed class TrumpSetPrivity : SetPanel<TrumpSetPrivity>
{
    public override string url => "UI/Trump/TrumpSetPrivity.assetbundle";
}

/// <summary>What the leader and the assists have together.</summary>
public sealed class TrumpSetProperty : SetPanel<TrumpSetProperty>
{
    public override string url => "UI/Trump/TrumpSetProperty.assetbundle";

    protected override void HandleAfterOpenView()
    {
        var sums = TrumpLogic.GetTrumpSetPropertyDic(set);
        foreach (var (attribute, value) in TrumpLogic.MembersOf(set).SelectMany(TrumpWords.Trained)) TrumpLogic.DicAddValue(sums, attribute, (int)value);
        attr.Text = string.Concat(sums.Where(static sum => sum.Value >= 1).Select(static sum => TrumpWords.Line(sum.Key, sum.Value)));
        if (attr.Text == "") attr.Text = Word("Trump.NoneSoFar");
    }
}
