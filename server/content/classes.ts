/** The classes that students join with a number from their teacher. */
interface Class {
  classNo: string;
  name: string;
  grade: number;
  schoolId: number;
  /** The year in which its students came to the school. */
  session: number;
}

export const classes: Class[] = [
  { classNo: '80703', name: '3班', grade: 7, schoolId: 501, session: 2025 },
  { classNo: '80801', name: '1班', grade: 8, schoolId: 501, session: 2024 },
];
