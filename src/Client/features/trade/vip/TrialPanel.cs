namespace com.game.module.Vip;

/// <summary>The two panels before and after the trial: each lists a level's privileges, and leaves by itself.</summary>
public abstract class TrialPanel<T> : BaseView<T> where T : TrialPanel<T>, new()
{
    protected const float Seconds = 15;
    private const int FirstLines = 2;

    /// <summary>Told when it closes.</summary>
    public Action? callBack;

    public override ViewType viewType => ViewType.CityView;
    public override bool isDestroy => true;
    public override bool IsShowMoney => true;
    public override bool waiting => false;
    public override bool IsCloseCantrol => false;

    protected abstract (RowList List, int Level) Privileges { get; }

    public void UpdateView(bool isAll) => PrivilegeLines.Show(Privileges.List, Privileges.Level, isAll ? int.MaxValue : FirstLines);

    public virtual void AllBntOnClick(SceneObject? go) => UpdateView(isAll: true);

    protected override void HandleBeforeCloseView() => callBack?.Invoke();
}
