/*
 * Handles the making of a hero: one of three callings, a name that is proposed or typed, and the
 * request to the server. InitCreation wires the controls while the view is built; after that a
 * toggle that turns on goes through CheckBoxStateChange, which sets job, proposes a name and puts
 * the hero on the stage. The view tells the player's own choices from the game's by hasChosen and
 * proposed, which StartByKey reads before it lets Enter begin. StartGame calls Create last, to
 * check the name and send it.
 */
using com.game.module.Chat;

namespace com.game.account;

// A new hero: a calling and a name.
public sealed partial class RoleCreateView
{
    private const int MaxJob = 3;

    [Child("create/left/chbs/ckb_jz")] private Toggle jianZun;
    [Child("create/left/chbs/ckb_yh")] private Toggle yaoHu;
    [Child("create/left/chbs/ckb_ck")] private Toggle moYing;
    [Child("create/right/btn_random")] private Button btn_random;
    [Child("create/right/inp_name")] private TextInput input;
    [Child("create/right/jobInfo")] private SceneObject jobInfoRoot;

    private const string Highlight = "30033";
    private const float HighlightSize = 180;

    private RoleCreateJobInfo jobInfo = null!;

    /// <summary>The name that the game has thought of.</summary>
    private string proposed = "";

    /// <summary>The player has clicked a calling, the dice or the name.</summary>
    private bool hasChosen;

    /// <summary>The name has been clicked since it last took the keys: the next click sets the caret in it.</summary>
    private bool isClicked;

    /// <summary>Shines on the calling that is chosen.</summary>
    private SceneObject? selectEffect;

    /// <summary>
    /// The order gives the calling: the index plus one is the job, so jianZun is 1 and moYing is 3.
    /// The array is built anew at each read, but holds the same toggles.
    /// </summary>
    private Toggle[] Jobs => [jianZun, yaoHu, moYing];

    private void InitCreation()
    {
        hasChosen = false;
        jobInfo = new();
        jobInfo.buildView(jobInfoRoot);
        for (var i = 0; i < MaxJob; i++)
        {
            // Locals of the loop's body give each handler its own toggle and number; capturing i
            // would leave them all with its last value, 3.
            var (toggle, number) = (Jobs[i], i + 1);
            toggle.OnChange.Add(() => CheckBoxStateChange(toggle, number));
            // RandomRole switches a toggle through Value, so hasChosen is set here and not in
            // CheckBoxStateChange: a calling that the game picked must not count as the player's
            // choice.
            toggle.onClick = _ =>
            {
                hasChosen = true;
                StatisLog.SendNewbieStep(StatisLog.S_10000);
            };
        }
        btn_random.onClick = _ =>
        {
            hasChosen = true;
            RandomName();
        };
        input.MaxLength = RoleNames.LongestRole;
        input.OnChange.Add(() => RoleNames.LimitSpecialChar(input));
        input.onClick = _ =>
        {
            // TakeKeys clears isClicked, so the flag is set after it. The other way round, each
            // click would select the whole proposed name again.
            if (!isClicked) TakeKeys();
            isClicked = true;
            hasChosen = true;
            StatisLog.SendNewbieStep(StatisLog.S_10020);
        };
    }

    private void ShowJobIcons(Atlas atlas)
    {
        for (var i = 0; i < MaxJob; i++)
            if (Jobs[i].FindInChild<Sprite>("icon") is { } icon)
            {
                icon.Atlas = atlas;
                // The sprites are named by job with a 1 behind it, here 11, 21 and 31, as in
                // ShowRoles.
                icon.SpriteName = $"{i + 1}1";
            }
    }

    private void CheckBoxStateChange(Toggle toggle, int number)
    {
        // Toggles that turn off come here too, and only have their frame shrunk.
        Frame(toggle.Object, toggle.Value);
        if (!toggle.Value) return;
        // The steps below read job: ProposeName for the sex, UpdateJob for the stage,
        // UpdateSelectEffect for the place of the shine. Number 2 reports RoleCreateView_1200.
        job = number;
        Report($"RoleCreateView_{1000 + number * 100}");
        ProposeName();
        UpdateJob();
        UpdateSelectEffect();
    }

    private void UpdateSelectEffect()
    {
        if (selectEffect.Exists) ShineOn(selectEffect);
        else AssetManager.Instance.LoadAsset<SceneObject>(UrlUtils.GetUIEffectUrl(Highlight), effect =>
        {
            // The load may end after the view is gone, or after another load has already made the
            // effect when callings were changed quickly. In both cases this result is dropped.
            if (effect != null && gameObject != null && !selectEffect.Exists) ShineOn(selectEffect = SceneObject.Copy(effect));
        });

        void ShineOn(SceneObject effect)
        {
            // Reads job when the effect is placed, not when its load began, so a late effect still
            // lands on the calling chosen by then.
            effect.SetParent(Jobs[job - 1].Object);
            effect.Transform.LocalPosition = default;
            effect.Transform.LocalScale = new(HighlightSize);
            effect.SetLayer(Layers.TopUI);
        }
    }

    private void RandomRole()
    {
        var toggle = Jobs[Randomizer.Range(0, MaxJob)];
        // A toggle that is already on would not change and so would not run its handler; it is
        // called directly to get a fresh name and stage.
        if (toggle.Value) CheckBoxStateChange(toggle, Array.IndexOf(Jobs, toggle) + 1);
        else toggle.Value = true;
    }

    private void RandomName()
    {
        Report("RoleCreateView_1400");
        ProposeName();
        StatisLog.SendNewbieStep(StatisLog.S_10010);
    }

    private void LoadRandomNameCallback()
    {
        // The name parts may arrive after RandomRole has run, when the proposal could only be
        // empty. Only an empty field is filled, so that typed text stays.
        if (gameObject != null && openMode == OpenMode.CreateMode && input.Text == "") ProposeName();
    }

    /// <summary>Any name that fits; the parts may make longer ones.</summary>
    private void ProposeName()
    {
        const int tries = 20;
        var sex = job == GameConst.JOB_FASHI ? GameConst.SEX_WUMAN : GameConst.SEX_MAN;
        // Names are made one by one until one has at most seven letters, twenty at the most; if
        // none fits, the field is left empty. Before the parts are loaded getRandomName gives an
        // empty text, which passes the test at once.
        input.Text = proposed = Enumerable.Range(0, tries).Select(_ => RoleRandomNameMode.Instance.getRandomName(sex, 0))
            .FirstOrDefault(static name => name.Length <= RoleNames.LongestRole) ?? "";
        TakeKeys();
    }

    /// <summary>The first letter that is typed replaces a name that was only proposed.</summary>
    private void TakeKeys()
    {
        isClicked = false;
        if (input.Text == proposed) input.SelectAll();
        else if (!input.IsSelected) input.Select();
    }

    /// <summary>Asks the server for the hero; false when the name will not do.</summary>
    private bool Create()
    {
        // Blanks go first, so that length and emptiness are judged on the very text that is sent.
        var name = RoleRandomNameMode.Instance.CheckName(input.Text).Replace(" ", "");
        if (name.Length > RoleNames.LongestRole) MessageManager.Show(LanguageManager.GetWord("RoleCreateView_400"));
        else if (StringUtils.isEmpty(name) || name == LanguageManager.GetWord("RoleCreateView_500")) input.Caption = LanguageManager.GetWord("RoleCreateView_600");
        else if (ChatView.ContainsFilterName(name))
        {
            MessageManager.Show(LanguageManager.GetWord("RoleCreateView_700"));
            input.Caption = LanguageManager.GetWord("RoleCreateView_800");
        }
        else
        {
            RoleMode.Instance.roleName = name;
            if (GameConst.IsKr && Account.LoginInfos.Length > 0) Main.MySDKManager.extFunc("MultiRoles", "");
            Account.createRole((byte)job, GameConst.SEX_MAN, name);
            return true;
        }
        // StartGame has opened the waiting view before it calls, and closes it again on false.
        return false;
    }
}
