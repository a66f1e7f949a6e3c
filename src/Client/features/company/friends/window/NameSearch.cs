namespace com.game.module.Friends;

/// <summary>Works the piece "name-search": asks the server for players by name, at most every three seconds.</summary>
internal sealed class NameSearch
{
    private const int Shortest = 2, Longest = 7, Pause = 3;

    private readonly TextInput input;
    private readonly Button search, back;
    private readonly bool startsAtOnce;
    private long timeTemp;
    private bool isClearing;

    /// <param name="leave">The player has pressed the back button or emptied the field.</param>
    /// <param name="startsAtOnce">Search mode begins with the click, not with the result.</param>
    public NameSearch(SceneObject root, Action leave, bool startsAtOnce)
    {
        input = root.Get<TextInput>("txt_found")!;
        search = root.Get<Button>("btn_search")!;
        back = root.Get<Button>("btn_back")!;
        this.startsAtOnce = startsAtOnce;
        input.MaxLength = Longest;
        input.Caption = Word("PrivateChatView_100");
        input.OnChange.Add(() =>
        {
            if (input.Text == "" && !isClearing) leave();
        });
        search.onClick = _ => Search();
        input.onSubmit = _ => Search();
        back.onClick = _ => leave();
    }

    /// <summary>The list shows what was found.</summary>
    public bool IsOn
    {
        get;
        set
        {
            field = value;
            back.SetActive(value);
            search.SetActive(!value);
            if (value) return;
            FriendView.Instance.IsSearchWanted = false;
            isClearing = true;
            input.Text = "";
            isClearing = false;
        }
    }

    public void Search()
    {
        if (input.Text == "") return;
        if (startsAtOnce) IsOn = true;
        var now = ServerTime.Instance.Timestamp;
        if (input.Text.Length < Shortest) MessageManager.Show(Word("FriendRecommendListView_400"));
        else if (timeTemp > now) MessageManager.Show(Word("FriendRecommendListView_500", timeTemp - now));
        else
        {
            FriendControl.Instance.SendRequestForSearchRole(input.Text);
            timeTemp = now + Pause;
        }
    }
}
