namespace Lanternvale.Engine.UI;

/// <summary>Finds places between the letters of a laid-out text.</summary>
internal static class Carets
{
    extension(TextLayout layout)
    {
        /// <summary>The line and the distance from the left at which the caret stands before a place of the text.</summary>
        public (int Line, float X) PlaceOf(int source)
        {
            var lines = layout.Lines;
            for (var i = 0; i < lines.Length; i++)
            {
                var end = layout.SourceOf(lines[i].End);
                if (source < end || source == end && !lines[i].Wrapped || i == lines.Length - 1) return (i, layout.XOf(lines[i], source));
            }
            return (0, layout.Start);
        }

        /// <summary>The place of the text that is nearest to a point.</summary>
        public int NearestTo(float x, float fromTop)
        {
            var lines = layout.Lines;
            if (lines.Length == 0) return 0;
            var line = lines[Math.Clamp((int)(fromTop / layout.LinePitch), 0, lines.Length - 1)];
            foreach (ref readonly var letter in layout.Letters[line.First..line.End])
                if (x < letter.X + letter.Width / 2) return letter.Source;
            return layout.SourceOf(line.Wrapped ? line.End - 1 : line.End);
        }

        private float XOf(in TextLine line, int source)
        {
            var letters = layout.Letters[line.First..line.End];
            if (letters.IsEmpty) return layout.Start;
            foreach (ref readonly var letter in letters)
                if (letter.Source >= source) return letter.X;
            return letters[^1].X + letters[^1].Width;
        }
    }
}
