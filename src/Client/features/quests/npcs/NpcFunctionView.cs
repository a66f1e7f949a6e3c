namespace com.game.module.Npc;

/// <summary>The buttons for what an NPC offers, from the bottom up. Each is named by its place in the NPC's row.</summary>
[InTemplate("UI/NewNpcTask/NewTaskView.assetbundle", "anchor/npc")]
public sealed partial class NpcFunctionView : SimpleView
{
    private const int Step = 66, Foot = -176, ConvoyPatience = 5;

    [Child("btnList")] private SceneObject _btnListGo;
    [Child("bg")] private Sprite _bg;
    [Child] private Label autotips;

    private readonly List<(Button Button, NpcFunction Function)> shown = [];
    private SysNpcVo? _currentSysNpcVo;

    public void SetData(SysNpcVo? row) => _currentSysNpcVo = row;

    public void ShowView()
    {
        Hide();
        shown.Clear();
        var ids = StringUtils.GetStringToInt(_currentSysNpcVo?.function);
        if (ids.Length == 0) return;
        Show();
        autotips.Object.SetActive(false);
        foreach (var button in _btnListGo.Children) button.SetActive(false);
        foreach (var (place, id) in ids.Index())
            if (NpcFunctions.Of(id) is { IsOffered: true } function) Add(ButtonAt(place), function);

        _bg.Object.SetActive(shown.Count > 0);
        _bg.Height = Math.Max(shown.Count, 1) * Step;
        _bg.Transform.LocalPosition = new(0, Foot + (shown.Count - 1) * Step / 2, 0);
        if (ids.Length == 1 && shown is [(_, { StartsByItself: true } only)]) WhileOpen.After(1, () => Choose(only));
        else if (_currentSysNpcVo!.npcId == ConvoyMode.TollKeeper && ConvoyMode.Instance.IsConvoying) CountDownToHandIn();
    }

    /// <summary>The server has told how many have gone after a robber.</summary>
    public void UpdateRobberButtonInfo()
    {
        if (view is not { ActiveInWorld: true }) return;
        foreach (var (button, function) in shown) button.label!.Text = function.Label;
    }

    private Button ButtonAt(int place)
    {
        while (_btnListGo.Children.Count <= place)
        {
            var copy = SceneObject.Copy(_btnListGo.Children[0], _btnListGo);
            copy.Name = $"{_btnListGo.Children.Count - 1}";
            copy.SetActive(false);
        }
        return _btnListGo.Children[place].Get<Button>()!;
    }

    private void Add(Button button, NpcFunction function)
    {
        button.SetActive(true);
        button.Transform.LocalPosition = new(0, shown.Count * Step, 0);
        button.label!.Text = function.Label;
        button.onClick = _ => Choose(function);
        shown.Add((button, function));
    }

    private void Choose(NpcFunction function)
    {
        function.Click((uint)_currentSysNpcVo!.npcId);
        NpcDialogView.Instance.CloseView();
    }

    private void CountDownToHandIn()
    {
        autotips.Object.SetActive(true);
        WhileOpen.CountDown(autotips, Deadline.In(ConvoyPatience, ClockKind.Game), static left => Word("NpcFunctionView_600", left), over: static () =>
        {
            ConvoyControl.Instance.SubMit();
            NpcDialogView.Instance.CloseView();
        });
    }
}
