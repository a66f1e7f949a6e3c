namespace com.game.Public.core;

/// <summary>The front-to-back band of a panel; what belongs to none is not ordered by the view manager.</summary>
public enum ViewLayer { BaseLayer, LowLayer, MiddleLayer, HighLayer, TopLayer, TopUILabyer, NoneLayer }

/// <summary>The root under which a panel hangs.</summary>
public enum ViewType { NormalView = 0, BattleView = 1, CityView = 3 }

/// <summary>How a panel appears; DIY brings tweens of its own.</summary>
public enum ShowTweenType { NONE, SCALE, ALPHA, DIY }

/// <summary>Where a pop-up places itself: beside the click, or where its template has it.</summary>
public enum PopupRule : byte { A_AutoRule, B_ManualRule }

/// <summary>A panel, as the view manager sees it.</summary>
public interface IView : IClear
{
    SceneObject? gameObject { get; set; }
    Transform? transform { get; }
    ViewLayer layerType { get; }
    int panelID { get; }

    /// <summary>Fills the screen, hiding what it covers and the scene's camera.</summary>
    bool IsFullUI { get; }
    bool IsOpened { get; }

    /// <summary>Closes with all others, and counts as a panel in the player's way.</summary>
    bool IsCloseCantrol { get; }
    string? url { get; }
    void CloseView();
    void OpenView();
    void Update();
    void RegisterUpdateHandler();
    void DataUpdated(object sender, int code);
    void CancelUpdateHandler();

    /// <summary>The link stands again; nobody has signed in on it yet.</summary>
    void OnReConnect();
    void Destroy();
    void DestoryHelp();
}

/// <summary>How a panel differs from the others where the view manager treats all panels alike.</summary>
[Flags]
public enum ViewTraits
{
    None = 0,
    /// <summary>A full-screen panel opening over it does not hide it.</summary>
    StaysWhenCovered = 1,
    /// <summary>It is not shown again by itself when the full-screen panel over it closes.</summary>
    NotShownAgain = 2,
    /// <summary>The player can go on while it is open.</summary>
    NeverInTheWay = 4,
    /// <summary>It stands in the player's way wherever it hangs.</summary>
    AlwaysInTheWay = 8,
    /// <summary>Opening it again does not bring it to the front.</summary>
    KeepsItsPlace = 16,
    /// <summary>The hero is still in sight, and steered by the keys.</summary>
    LeavesKeys = 32,
}

/// <summary>What panels have beyond the view manager's needs.</summary>
public interface IPanel : IView
{
    ViewTraits traits { get; }


    bool IsShowMoney { get; set; }

    /// <summary>The bar hangs on this panel; otherwise it keeps its own place.</summary>
    bool MoneyViewChangePosition { get; }
}
