namespace Kelvory.Art.Sound.Scores;

/// <summary>Tunes that have lasted for centuries, all free of rights: the measure for our own.</summary>
public static class KnownTunes
{
    public static readonly string[] Tunes =
    [
        // Ode to Joy
        "e5/1 e5/1 f5/1 g5/1 | g5/1 f5/1 e5/1 d5/1 | c5/1 c5/1 d5/1 e5/1 | e5/1.5 d5/.5 d5/2 | " +
        "e5/1 e5/1 f5/1 g5/1 | g5/1 f5/1 e5/1 d5/1 | c5/1 c5/1 d5/1 e5/1 | d5/1.5 c5/.5 c5/2",
        // Korobeiniki
        "e5/1 b4/.5 c5/.5 d5/1 c5/.5 b4/.5 | a4/1 a4/.5 c5/.5 e5/1 d5/.5 c5/.5 | b4/1.5 c5/.5 d5/1 e5/1 | " +
        "c5/1 a4/1 a4/2 | r/.5 d5/1 f5/.5 a5/1 g5/.5 f5/.5 | e5/1.5 c5/.5 e5/1 d5/.5 c5/.5 | " +
        "b4/1 b4/.5 c5/.5 d5/1 e5/1 | c5/1 a4/1 a4/2",
        // Oh! Susanna
        "r/3 c5/.5 d5/.5 | e5/1 g5/1 g5/1.5 a5/.5 | g5/1 e5/1 c5/1.5 d5/.5 | " +
        "e5/1 e5/1 d5/1 c5/1 | d5/3 c5/.5 d5/.5 | " +
        "e5/1 g5/1 g5/1.5 a5/.5 | g5/1 e5/1 c5/1.5 d5/.5 | e5/1 e5/1 d5/1 d5/1 | c5/4",
        // Auld Lang Syne
        "r/3 g4/1 | c5/1.5 c5/.5 c5/1 e5/1 | d5/1.5 c5/.5 d5/1 e5/1 | c5/1.5 c5/.5 e5/1 g5/1 | a5/3 a5/1 | " +
        "g5/1.5 e5/.5 e5/1 c5/1 | d5/1.5 c5/.5 d5/1 e5/1 | c5/1.5 a4/.5 a4/1 g4/1 | c5/4",
        // Minuet in G
        "d5/1 g4/.5 a4/.5 b4/.5 c5/.5 | d5/1 g4/1 g4/1 | e5/1 c5/.5 d5/.5 e5/.5 f#5/.5 | g5/1 g4/1 g4/1 | " +
        "c5/1 d5/.5 c5/.5 b4/.5 a4/.5 | b4/1 c5/.5 b4/.5 a4/.5 g4/.5 | f#4/1 g4/.5 a4/.5 b4/.5 g4/.5 | a4/3",
        // Greensleeves
        "r/2 a4/1 | c5/2 d5/1 | e5/1.5 f5/.5 e5/1 | d5/2 b4/1 | g4/1.5 a4/.5 b4/1 | c5/2 a4/1 | " +
        "a4/1.5 g#4/.5 a4/1 | b4/2 g#4/1 | e4/3",
        // In the Hall of the Mountain King
        "a4/.5 b4/.5 c5/.5 d5/.5 e5/.5 c5/.5 e5/1 | d#5/.5 b4/.5 d#5/1 d5/.5 bb4/.5 d5/1 | " +
        "a4/.5 b4/.5 c5/.5 d5/.5 e5/.5 c5/.5 e5/.5 a5/.5 | g5/.5 e5/.5 c5/.5 e5/.5 g5/2",
        // Eine kleine Nachtmusik
        "g5/1 r/.5 d5/.5 g5/1 r/.5 d5/.5 | g5/.5 d5/.5 g5/.5 b5/.5 d6/1 r/1 | " +
        "c6/1 r/.5 a5/.5 c6/1 r/.5 a5/.5 | c6/.5 a5/.5 f#5/.5 a5/.5 d5/1 r/1",
        // Galop from Orpheus
        "c5/2 d5/.5 f5/.5 e5/.5 d5/.5 | g5/1 g5/1 g5/.5 a5/.5 e5/.5 f5/.5 | d5/1 d5/1 d5/.5 f5/.5 e5/.5 d5/.5 | " +
        "c5/.5 c6/.5 b5/.5 a5/.5 g5/.5 f5/.5 e5/.5 d5/.5",
    ];
}
