"""Reads and writes the tab-separated sources beside this folder."""
from pathlib import Path

CONTENT = Path(__file__).resolve().parents[1]


def read_text(name, folder="tables"):
    """The rows of a sheet as dictionaries of texts."""
    text = (CONTENT / folder / f"{name}.tsv").read_text(encoding="utf-8")
    head, *rows = [line.split("\t") for line in text.splitlines() if line and not line.startswith("#")]
    return [dict(zip(head, row)) for row in rows]


def read(name):
    """The rows of a table by column, as the game has them: an empty cell or a missing column is 0, "" or []."""
    columns = columns_of(name).items()
    return [{column: value(row.get(column, ""), type) for column, type in columns} for row in read_text(name)]


def read_by(column, name):
    """The same, looked up by the values of a column."""
    return {row[column]: row for row in read(name)}


def value(cell, type):
    if type.endswith("[]"):
        return [number(part) for part in cell.split(";") if part]
    return number(cell) if cell or type == "String" else 0


def number(cell):
    """The number that a cell holds, or else its text. 1_2 is a text, though Python would read it as 12."""
    if "_" in cell:
        return cell
    try:
        return float(cell) if "." in cell else int(cell)
    except ValueError:
        return cell


def columns_of(table):
    """The type of each column, in their order."""
    return {row["column"]: row["type"] for row in read_text("schema", ".") if row["table"] == table and row["column"]}


def parameter(key):
    return next(row["ParameterValue"] for row in read("ParameterData") if row["ParameterType"] == key)


def cell(value):
    if isinstance(value, (list, tuple)):
        return ";".join(map(cell, value))
    if isinstance(value, float):
        return f"{value:.4f}".rstrip("0").rstrip(".")
    return str(value)


def write_sheet(name, columns, rows, topic, notes=()):
    """Rows are sequences in the order of the columns. The first line says where the file comes from."""
    lines = [f"# Written by content/balance/{topic}: change it there.", *(f"# {note}" for note in notes)]
    lines += ["\t".join(map(cell, row)) for row in (columns, *rows)]
    (CONTENT / "tables" / f"{name}.tsv").write_text("\n".join(lines) + "\n", encoding="utf-8", newline="\n")
